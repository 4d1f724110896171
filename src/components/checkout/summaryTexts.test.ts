import { I18nService } from '#/i18n/I18nService';
import { OrderSubTotalSummary as Row } from '#/models/OrderSubTotalSummary';
import { startShop } from '#/testing/startShop';
import { summaryTexts } from './summaryTexts';

test.each([
  [new Row('Sub-total', 'AED 1,250.50'), { value: '₹ 1,250.50', description: '' }],
  [new Row('Voucher', '-AED 10'), { value: '- ₹ 10' }],
  [new Row('Shipping', 'Free', 'x'), { value: 'Free', description: '' }],
  [new Row('Total in USD', '$ 120.5'), { value: '$ 120.5' }],
  [new Row('المجموع بالدولار', '$ 120.5'), { value: '$ 120.5' }],
  [new Row('Shipping', 'Free', '3-5 Business days'), { description: '' }],
  [new Row('التوصيل', 'مجانًا', '2-3 أيام عمل.'), { description: '' }],
  [
    new Row('Shipping', 'Free', 'Pickup in 2-4 business days'),
    { description: 'Pickup in 2-4 business days' },
  ],
  [new Row('التوصيل', 'مجانًا', 'الاستلام خلال 2-4 أيام عمل'), { description: 'الاستلام خلال 2-4 أيام عمل' }],
  [new Row('Shipping', 'Free', '5th Dec 2025'), { description: '5th Dec 2025' }],
])('in English, for collection, %j reads %j', (row, texts) => {
  I18nService.init();
  expect(summaryTexts(row, { language: 'en', currency: '₹', deliveryMode: 'pickup' })).toMatchObject(texts);
});

test('what the backend writes of delivery is put into Arabic', async () => {
  await startShop({ language: 'ar', isCustomer: false });
  await I18nService.instance.changeLanguage('ar');
  jest.spyOn(I18nService, 'isRTL', 'get').mockReturnValue(true);
  const read = (description: string) =>
    summaryTexts(new Row('Nimbra Express Delivery', '-AED 10', description), {
      language: 'ar',
      currency: 'درهم',
    });
  expect(read('5th Dec between 10:00 - 12:00')).toEqual({
    title: 'التوصيل السريع من نيمبرا',
    description: '5 ديسمبر خلال الفترة \u206810:00 - 12:00\u2069',
    value: '- 10 درهم',
  });
  expect(read('5th Dec 2025').description).toBe('5 ديسمبر 2025');
  expect(read('1 Sept 2028').description).toBe('1 سبتمبر 2028');
  expect(read('Delivered by tomorrow').description).toBe('Delivered by tomorrow');
  expect(read('12 business days').description).toBe('12 يوم عمل.');
  expect(read('In 3-5 business days').description).toMatch(/^[^a-z]*3-5[^a-z]+$/i);
});
