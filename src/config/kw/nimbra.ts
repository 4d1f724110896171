/*
 * Defines the Kuwait record of nimbra, whose full department pages are common to both platforms
 * while the home page and the shorter department lists are chosen for each.
 */
import { blogOrigin } from '../deployment';
import { byLanguage } from '../shared/byLanguage';
import { iosHome } from '../shared/home';
import { androidBabyPages, babyDepartments, babyPages } from '../shared/nimbraPages';
import { commonPages } from '../shared/slots';
import { kuwait } from './kuwait';

export const nimbra = kuwait('nimbra', (slots) => {
  // These pages are spread first below, so a platform's own list replaces one under the same key.
  // The test expects Android's toysDepartmentSlotList to keep its long form with sections A to O.
  const pages = { ...commonPages, ...slots.departments(...babyDepartments) };
  return {
    allowedSlots: {
      ios: {
        ...pages,
        homepage: slots.home(iosHome('Nimbra', 'nimbra')),
        ...slots.shortDepartments([...babyPages, 'nbbabyandmoms', 'nbclothing'], true),
      },
      android: {
        ...pages,
        homepage: slots.home(
          'Banner HTML-strip HomePage-USP-Message TVGCarouselTextComponent +Section1BSlot A B C D Buy-It-Again-Rail E TVGStrandsComponent TVGWebPageComponent',
        ),
        ...slots.shortDepartments(babyPages),
        ...androidBabyPages(slots),
      },
    },
    blogURL: byLanguage((l) => `${blogOrigin('nimbra')}/kw/${l}`),
  };
});
