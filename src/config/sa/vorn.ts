/*
 * Builds the Saudi settings for vorn, with one pages object serving both platforms. It passes its
 * own globalMessages(1, 2), where saudi.ts has globalMessages(4, 6).
 */
import { searchApplications } from '../deployment';
import { globalMessages } from '../shared/globalMessages';
import { freeShippingAbove, serviceMessages } from '../shared/serviceMessages';
import { commonPages } from '../shared/slots';
import { vornNotice, vornPages } from '../shared/vornPages';
import { returnPolicy } from '../shared/webPages';
import { saudi } from './saudi';

export const vorn = saudi('vorn', (slots) => {
  // Takes one page from commonPages instead of spreading them all, so a page added there does not
  // reach vorn through this line.
  const { inhouselandingpage } = commonPages;
  const pages = { inhouselandingpage, ...vornPages(slots) };
  return {
    algolia: searchApplications.two,
    allowedSlots: { ios: pages, android: pages },
    staticWebURL: vornNotice,
    homeMessages: serviceMessages(freeShippingAbove(200, { en: 'SAR', ar: 'درهم' })), // the Arabic text names dirhams
    helpReturnPolicy: returnPolicy('vorn', 'sa', '70002184952'),
    globalMessages: globalMessages(1, 2),
  };
});
