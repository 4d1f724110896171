import { I18nService } from '#/i18n/I18nService';
import { startShop } from '#/testing/startShop';
import { deliveryTexts } from './deliveryTexts';

const nextDay = 'torvane.non.karvel.nextday.delivery.message';
const inSomeCities = 'torvane.non.karvel.city.specific.fourday.delivery.message';
const fromStore = 'delivery_proposition_message_for_cnc_store';

test.each([
  ['en', 'prefix.standard2-3', 'Delivered within 2-3 business days.'],
  ['en', '2-3', 'Delivered within 2-3 business days'],
  ['en', 'torvane.non.karvel.twoday.delivery.message', 'Delivered within 2-4 business days'],
  ['en', inSomeCities, 'Delivered within 1-2 business days'],
  ['en', nextDay, 'Next business day'],
  ['en', 'By Monday', 'By Monday'],
  ['ar', 'prefix.standard2-3', '\u20682-3\u2069 أيام عمل.'],
  ['ar', 'prefix.standard11-15', '\u206811-15\u2069 يوم عمل.'],
  ['ar', '11-15', '\u206811-15\u2069 يوم عمل'],
  ['ar', inSomeCities, 'من 1 إلى 2 أيام عمل'],
  ['ar', fromStore, 'الاستلام خلال \u20682-4\u2069 أيام عمل'],
  ['ar', nextDay, 'يوم العمل التالي'],
] as const)('in %s the standard speed of %s reads %s', async (language, estimate, note) => {
  await startShop({ language, isCustomer: false });
  await I18nService.instance.changeLanguage(language);
  jest.spyOn(I18nService, 'isRTL', 'get').mockReturnValue(language === 'ar');
  expect(deliveryTexts.standardSpeedNote(estimate)).toBe(note);
});
