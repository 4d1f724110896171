/*
 * Builds the nimbra storefront for the Emirates. Shared pages come first, then each platform lays
 * its homepage and short department lists over them. Two small message builders feed the Tabby
 * payment errors, so the texts for both payment plans stay alike.
 */
import { blogOrigin } from '../deployment';
import { byLanguage } from '../shared/byLanguage';
import { androidHome, iosHome, withNotice } from '../shared/home';
import { androidBabyPages, babyDepartments, babyPages } from '../shared/nimbraPages';
import { tagged } from '../shared/searchTags';
import { serviceMessages } from '../shared/serviceMessages';
import { swapped, without } from '../shared/slotOrder';
import { commonPages } from '../shared/slots';
import { uae } from './uae';

export const nimbra = uae('nimbra', 'NB', '70002186118', (slots) => {
  // The base of both platforms. Keys written after this spread replace the lists set here.
  const pages = { ...commonPages, ...slots.departments(...babyDepartments), ...slots.offers };
  // Only two lists are read from this result, for clothing and for baby and moms, and both are
  // reordered before use.
  const android = androidBabyPages(slots);
  // homeMessages reads each language from index 1 on, so whatever serviceMessages puts first is
  // left out for this storefront.
  const collect = serviceMessages({ en: '', ar: '' });

  // Only the plan name varies between the two threshold errors. The placeholders keep their
  // numbers in both languages but not their order: with AED, 100 and 2000 for {0}, {1} and {2},
  // English reads "AED 100 & AED 2000" while Arabic puts each amount before the currency.
  const outsideThreshold = (en: string, ar: string) => ({
    en: `Sorry, if you've selected ${en}, your Tabby order total must be between {0} {1} & {0} {2}. Please try a different payment method.`,
    ar: `عذرًا، إذا كنت قد اخترت ${ar}، فيجب أن يكون مجمل طلب تابي بين {1} {0} و{2} {0}. يرجى محاولة الدفع بطريقة أخرى.`,
  });
  // One object stands under both "not supported" keys, so an edit here changes the pay-later and
  // the installments message together.
  const declined = {
    en: "Your request may have been declined because of Tabby's risk policy or Terms and Conditions.",
    ar: 'قد يكون تم رفض طلبك بسبب سياسة تابي للمخاطر أو الشروط والأحكام.',
  };
  // On iOS the girls' and boys' clothing lists follow the shortDepartments spread, so they win
  // over it; both are built from the same 'clothing' department.
  return {
    algolia: { tagFilter: tagged('nimbra', 'brasko') },
    allowedSlots: {
      ios: {
        ...pages,
        homepage: slots.home(iosHome('Nimbra', 'nimbra', withNotice)),
        ...slots.shortDepartments(babyPages, true),
        girlsclothingDepartmentSlotList: slots.shortDepartment('clothing', true),
        boysclothingDepartmentSlotList: slots.shortDepartment('clothing', true),
        cmsOffersPageParagraph: ['nimbraae-CmsParagraphSlot-OffersPage'],
      },
      android: {
        ...pages,
        homepage: slots.home(androidHome(withNotice)),
        ...slots.shortDepartments(babyPages),
        nbclothingDepartmentSlotList: swapped(android.nbclothingDepartmentSlotList, 1),
        nbbabyandmomsDepartmentSlotList: swapped(swapped(android.nbbabyandmomsDepartmentSlotList, 4), 5),
        wwdLandingPage: without(slots.sale, 'Review-Banner-Card', 'Buy-It-Again-Rail'),
      },
    },
    blogURL: byLanguage((l) => `${blogOrigin('nimbra')}/ae/${l}`),
    homeMessages: { en: collect.en.slice(1), ar: collect.ar.slice(1) },
    apiErrorMessages: {
      'text.payment.error.tabby.paylater.exceed.threshold': outsideThreshold(
        'Pay in 14 days',
        'ادفع 14 يوم بعد الاستلام',
      ),
      'text.payment.error.tabby.installments.exceed.threshold': outsideThreshold(
        'Pay in installments',
        'ادفع بالأقساط الميسرة',
      ),
      'tabby.paylater.payment.not.supported': declined,
      'tabby.installments.payment.not.supported': declined,
    },
  };
});
