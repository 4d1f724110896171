import { BillingDetails } from '#/features/payment/models/BillingDetails';
import { PassKitManager } from '#/platform/vendors/PassKitManager';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { payWithApplePay } from './payWithApplePay';

test.each([
  ['ae', 'AE', 'AED'],
  ['eg', 'EG', 'EGP'],
  ['kw', 'KW', 'KWD'],
])('the sheet for an order in "%s" names %s and %s', async (country, countryCode, currencyCode) => {
  const sheet = jest.spyOn(PassKitManager, 'tryPaymentWithApplePay').mockResolvedValue({});
  const cart = { totalPrice: { value: 585, currencyIso: currencyCode } };
  await payWithApplePay(ObjectMapper.deserialize(BillingDetails, { cart }), country);
  expect(sheet.mock.lastCall).toMatchObject([{ countryCode, currencyCode }]);
});
