/*
 * Defines the Kuwait record of vorn, which gives both platforms the same pages and brings its own
 * search application.
 */
import { searchApplications } from '../deployment';
import { globalMessages } from '../shared/globalMessages';
import { freeShippingAbove, serviceMessages } from '../shared/serviceMessages';
import { commonPages } from '../shared/slots';
import { vornNotice, vornPages } from '../shared/vornPages';
import { returnPolicy } from '../shared/webPages';
import { kuwait } from './kuwait';

export const vorn = kuwait('vorn', (slots) => {
  const { inhouselandingpage } = commonPages;
  // The landing page is picked out alone so that the other common pages stay out of this record.
  const pages = { inhouselandingpage, ...vornPages(slots) };
  // The message settings are 1 and 2 here, where the Kuwait defaults use 2 and 3.
  return {
    algolia: searchApplications.two,
    allowedSlots: { ios: pages, android: pages },
    staticWebURL: vornNotice,
    homeMessages: serviceMessages(freeShippingAbove(200, { en: 'KWD', ar: 'درهم' })), // the Arabic text names dirhams
    helpReturnPolicy: returnPolicy('vorn', 'kw', '70002213440'),
    globalMessages: globalMessages(1, 2),
  };
});
