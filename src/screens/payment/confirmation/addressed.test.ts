import { I18nService } from '#/i18n/I18nService';
import { addressed } from './addressed';

beforeAll(() => I18nService.init());

test.each([
  ['Ann', 'Thank you, Ann!', 'Ann, thank you for rating us.'],
  ['', 'Thank you', 'Thank you for rating us.'],
])('a buyer whose name is "%s" reads whole sentences', (name, thanks, opening) => {
  expect(addressed.thanks(name)).toBe(thanks);
  expect(addressed.opening('npsThankYouForRating', name)).toBe(opening);
});
