import { BillingDetails } from '#/features/payment/models/BillingDetails';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { paymentOf } from './paymentOf';

const nothing = { cardId: '', cvv: '', bank: '', wallet: '', planRecord: 'plan' };
const debit = { debitCardPaymentInfos: [{ id: '7' }], selectedPaymentInfo: '1' };
const withPlans = { ...debit, installmentEligibleData: { emiEnabled: true } };
const owing = (value: number, credit = 0) => ({
  cart: { totalPrice: { value }, walletMaxRedeemableAmount: { value: credit } },
});
const byCard = { paymentInfoId: '7', cvvNumber: '123' };

test.each([
  ['DEBIT_CARD', {}, {}, 'selectPaymentMode'],
  ['DEBIT_CARD', debit, {}, 'addNewDebitCard'],
  ['CREDIT_CARD', debit, { cardId: '7', cvv: '123' }, 'selectPaymentMode'],
  ['DEBIT_CARD', debit, { cardId: '7', cvv: '12' }, 'enterCvv'],
  ['DEBIT_CARD', debit, { cardId: '7', cvv: '123' }, byCard],
  ['DEBIT_CARD', debit, { cardId: '7', cvv: '1234' }, { ...byCard, cvvNumber: '1234' }],
  [
    'DEBIT_CARD',
    { debitCardPaymentInfos: [{ id: '7', cardType: { code: 'visa' } }] },
    { cardId: '7', cvv: '1234' },
    'enterCvv',
  ],
  [
    'DEBIT_CARD',
    { ...withPlans, cart: { ...owing(50).cart, installmentEligibleData: { cartEligibility: true } } },
    { cardId: '7', cvv: '123' },
    { ...byCard, tvgInstallmentInfoData: 'plan' },
  ],
  ['DEBIT_CARD', withPlans, { cardId: '7', cvv: '123' }, { ...byCard, tvgInstallmentInfoData: 'plan' }],
  ['WALLET', {}, { bank: 'LOTUS' }, 'selectWallet'],
  ['WALLET', {}, { bank: 'LOTUS', wallet: 'paytm' }, { walletName: 'paytm' }],
  ['KNET', {}, { wallet: 'paytm' }, { walletName: 'KNET' }],
  ['PAYPAL', {}, { wallet: 'paytm' }, {}],
  ['ZERO_COST', owing(50, 49), {}, 'selectPaymentMode'],
  ['ZERO_COST', owing(50, 50), {}, {}],
  ['EMI', {}, {}, 'selectPaymentMode'],
  ['NET_BANKING', owing(0), {}, {}],
  ['DEBIT_CARD', { ...debit, ...owing(0) }, { cardId: '7' }, {}],
  [
    'DEBIT_CARD',
    { ...withPlans, cart: { ...owing(0).cart, cardDiscount: { value: 9 } } },
    { cardId: '7' },
    { paymentInfoId: '7' },
  ],
])('%s with %j and %j gives %j', (selectedMOP, record, entered, expected) => {
  const billing = ObjectMapper.deserialize(BillingDetails, { ...owing(50), ...record, selectedMOP });
  const { obstacle, fields } = paymentOf(billing, { ...nothing, ...entered });
  expect(obstacle ?? fields).toEqual(expected);
});
