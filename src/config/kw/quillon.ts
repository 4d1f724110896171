/*
 * Defines the Kuwait record of quillon, which has a home page and a landing page but no department
 * lists.
 */
import { serviceMessages } from '../shared/serviceMessages';
import { commonPages, slotLists } from '../shared/slots';
import { returnPolicy } from '../shared/webPages';
import { freeShippingAboveNine, kuwait } from './kuwait';

export const quillon = kuwait('quillon', () => {
  // The builder leaves its slots parameter out and makes its own helper, because the one it would
  // be handed is not for this site id.
  const slots = slotLists('quillonae'); // the home page carries the site id of the UAE storefront
  const { inhouselandingpage } = commonPages;
  // This is the common end of both home lists. The beginnings differ: iOS puts the navigation menu
  // before the USP message, Android puts it after and then adds a shipping message.
  const home = 'A B C Review-Banner-Card D Buy-It-Again-Rail E HomePage_WebContent_iPhone';
  return {
    allowedSlots: {
      ios: {
        inhouselandingpage,
        homepage: slots.home(
          `TVGQuillonPageTopLinksSlot Banner HTML-strip TVGquillonPageNavigationMenuSlot HomePage-USP-Message ${home}`,
        ),
      },
      android: {
        inhouselandingpage,
        homepage: slots.home(
          `TVGQuillonPageTopLinksSlot Banner HTML-strip HomePage-USP-Message TVGquillonPageNavigationMenuSlot HomePage-ShippingMessage ${home}`,
        ),
      },
    },
    homeMessages: serviceMessages(...freeShippingAboveNine),
    helpReturnPolicy: returnPolicy('quillon', 'sa', '70002186134'),
    theme: undefined, // without department lists the home page follows its own list
  };
});
