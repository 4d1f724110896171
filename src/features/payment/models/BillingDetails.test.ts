/*
 * Checks two things that `BillingDetails` derives from a deserialized answer: the mode to
 * preselect when the basket carries Apple Pay, and the amounts as listed on the page and in the
 * payment sheet.
 */
import { aed, line, readRows } from '#/testing/cartRecords';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { BillingDetails } from './BillingDetails';

const mode = (code: string) => ({ code, name: code, enabled: true, threshold: 0 });

test.each([
  [true, ['APPLE_PAY', 'CARD'], 0, 'APPLE_PAY'],
  [false, ['APPLE_PAY', 'CARD'], 0, ''],
  [false, ['APPLE_PAY', 'CARD'], 5, 'ZERO_COST'],
  [false, ['APPLE_PAY'], 5, 'OF_BACKEND'],
])('a basket set to Apple Pay, on iOS: %s, with %j and a credit of %d', (isIOS, modes, credit, selected) => {
  jest.spyOn(PlatformUtils, 'isIOS').mockReturnValue(isIOS);
  // The empty `deliveryMode` is needed: without one the basket's own mode is passed over for
  // `selectedMOP`.
  const billing = ObjectMapper.deserialize(BillingDetails, {
    selectedMOP: 'OF_BACKEND',
    availablePaymentModes: modes.map(mode),
    cart: { deliveryMode: {}, paymentMode: mode('APPLE_PAY'), walletMaxRedeemableAmount: aed(credit) },
  });
  expect(billing.selectedPayMode).toBe(selected);
  expect(billing.availablePaymentModes.some(({ code }) => code === 'APPLE_PAY')).toBe(isIOS);
});

test('the page and the payment sheet each list the amounts in their own way', () => {
  const billing = ObjectMapper.deserialize(BillingDetails, {
    cart: {
      entries: [line('a', 'nimbra', { totalPrice: aed(60) }), line('b', 'nimbra', { totalPrice: aed(70.5) })],
      subTotal: aed(100),
      totalPrice: aed(72.5),
      appliedVouchersInfo: [{ name: 'Tiny', appliedValue: aed(0.5) }],
      totalWalletRedeemAmount: aed(20),
      loyaltyDiscount: aed(5),
      cardDiscount: aed(3),
      donationAmount: aed(1),
    },
  });
  // The entries add up to 130.50, and the subtotal of 100 leaves 30.50 as offer savings.
  expect(readRows(billing.orderSubTotalSummaryCheckout())).toEqual([
    'Subtotal: | AED 130.50',
    'Offer savings | -AED 30.50',
    'Tiny | -AED 0.50',
    'My credit | - AED 20',
    'Card discount | -AED 3',
    'Donation | AED 1',
  ]);
  // The loyalty discount of 5 and the delivery of 0 have items here. Card discount and donation
  // have none, but the total counts them: 100 - 0.5 - 20 - 5 - 3 + 1 = 72.5.
  expect(billing.applePayPKPaymentSummaryItems?.map(({ amount }) => amount)).toEqual([
    100, 0.5, 20, 5, 0, 72.5,
  ]);
});
