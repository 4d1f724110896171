import { OrderDetails } from '#/features/order/models/OrderDetails';
import { RefundData } from '#/features/order/models/RefundData';
import { PaymentMode } from '#/models/PaymentMode';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { OrderRefundUtils } from './OrderRefundUtils';
import { paymentDisplay } from './paymentDisplay';

const aed = (value: number) => ({ value, currencyIso: 'AED' });
const kept = { myCreditAmount: aed(20), chargedDelivery: aed(5) };
const byGateway = (pgRefundMode: string) => ({ pgRefundMode, pgRefundAmount: aed(100) });

test.each([
  [
    { ...byGateway('CREDIT_CARD'), ...kept },
    true,
    'AED 100 to your card\nAED 5 delivery charge not refunded\nAED 20 to My credit',
  ],
  [byGateway('DEBIT_CARD'), false, 'AED 100 to your debit card'],
  [byGateway('KNET'), false, 'AED 100 to your bank account'],
  [byGateway('BENEFIT'), true, 'AED 100 to your bank account'],
  [
    { ...byGateway('TABBY_PAYLATER'), ...kept },
    true,
    'AED 100 to your Tabby account\nAED 5 delivery charge not refunded\nAED 20 to My credit',
  ],
  [byGateway('TABBY_INSTALLMENTS'), true, 'AED 100 to your Tabby account'],
  [{ ...byGateway('COD_PAYMENT_MODE'), ...kept }, true, ''],
  [{ pgRefundMode: 'PAYPAL', cashRefundAmount: aed(7) }, true, 'AED 7 in cash'],
  [{ voucherDetails: [{ value: aed(3) }, { value: aed(4) }] }, true, 'AED 3 as a shopping voucher'],
])('the refund %j (Gulf: %s) reads %j', (facts, isGcc, subtitle) => {
  const refund = ObjectMapper.deserialize(RefundData, { ...facts, totalRefundAmount: aed(120) });
  expect(OrderRefundUtils.subtitleFormattedValueFor(refund, isGcc, 'AED')).toEqual({
    subtitle,
    amount: 'AED 120',
  });
});

const card = { paymentInfo: { cardNumber: '************4242', accountHolderName: 'Layla' } };

test.each([
  ['DEBIT_CARD', card, { title: 'Ending in 4242', subtitle: 'Layla', isCreditCard: true }],
  ['BENEFIT', {}, { title: 'Its name', isBenefit: true }],
  ['ZERO_COST', { totalWalletRedeemAmount: aed(1), totalGiftCardDiscount: aed(1) }, { title: 'My credit' }],
  ['ZERO_COST', { totalGiftCardDiscount: aed(1) }, { title: 'Gift Card' }],
  ['ZERO_COST', {}, { title: 'Voucher' }],
  ['ZERO_COST', { paymentPromotionDiscount: aed(1) }, { title: 'No payment needed' }],
  ['BARTER', card, { title: '' }],
])('a payment by %s with %j is told as %j', (code, facts, told) => {
  const paymentMode = new PaymentMode({ code, name: 'Its name' });
  const order = new OrderDetails({ ...ObjectMapper.deserialize(OrderDetails, facts), paymentMode });
  expect(paymentDisplay(order)).toMatchObject(told);
});

test('an order tells how it was paid though the backend has no name for that', () => {
  const order = ObjectMapper.deserialize(OrderDetails, { paymentMode: { code: 'COD_PAYMENT_MODE' } });
  expect(paymentDisplay(order).title).toBe('Cash on Delivery');
});
