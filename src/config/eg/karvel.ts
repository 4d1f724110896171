import { karvelPages } from '../shared/karvelPages';
import { noticePage } from '../shared/webPages';
import { egypt } from './egypt';

export const karvel = egypt('karvel', (slots) => {
  const pages = karvelPages(slots, 'HTML-strip', 'Buy-It-Again-Rail');
  return { allowedSlots: { ios: pages, android: pages }, staticWebURL: noticePage('KV', 'eg') };
});
