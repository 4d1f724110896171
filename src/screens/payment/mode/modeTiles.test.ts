import { BillingDetails } from '#/features/payment/models/BillingDetails';
import { InstallmentDetail } from '#/features/payment/models/InstallmentDetail';
import { I18nService } from '#/i18n/I18nService';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { instalmentChoice } from './instalmentChoice';
import { modeTiles } from './modeTiles';
import { payModeRules } from './payModeRules';

beforeAll(() => I18nService.init());

const mode = (code: string, more = {}) => ({ code, name: code, enabled: true, threshold: 900, ...more });
const cardModes = [mode('DEBIT_CARD'), mode('CREDIT_CARD')];
const payLater = (lowerThreshold: number, threshold = 900, enabled = false) => [
  mode('TABBY_PAYLATER', { enabled, lowerThreshold, threshold }),
];
const saved = { id: '7', cardNumber: '411111******1234', expiryMonth: '04', expiryYear: '2031' };

test.each([
  ['no saved card', cardModes, {}, [{ code: 'DEBIT_CARD', title: 'Pay by Card', takesNewCard: true }]],
  [
    'a saved card of one kind',
    cardModes,
    { creditCardPaymentInfos: [saved], selectedMOP: 'CREDIT_CARD' },
    [{ title: 'Ending in 1234', subtitle: 'Expires 04/31', selected: true }],
  ],
  ['too little to pay later', payLater(101), {}, [{ subtitle: expect.stringContaining('AED 101 or more') }]],
  ['too much to pay later', payLater(50, 99), {}, [{ subtitle: expect.stringContaining('AED 99 or less') }]],
  ['the lowest total alone', payLater(101, 0, true), {}, [{ subtitle: expect.stringContaining('or more') }]],
  [
    'a way to pay later without limits',
    payLater(0, 0),
    {},
    [{ subtitle: 'Pay in 14 days after delivery ', disabled: true }],
  ],
  [
    'ways that the backend does not name',
    [{ code: 'COD_PAYMENT_MODE', enabled: true }, { code: 'KNET' }],
    {},
    [
      { title: 'Cash on Delivery', disabled: false },
      { title: 'KNET', disabled: true },
    ],
  ],
  ['a total that has come within the limits', payLater(100), {}, [{ disabled: false }]],
  ['a total that has reached the only limit', payLater(100, 0), {}, [{ disabled: false }]],
  ['a total that has passed the limit', payLater(50, 99, true), {}, [{ disabled: true }]],
  [
    'a total that the fee for cash has raised',
    payLater(50, 99, true),
    { cart: { totalPriceWithTax: { value: 100 }, paymentCost: { value: 10 } } },
    [{ disabled: false }],
  ],
  [
    'a total that comes without the one with tax',
    payLater(50),
    { cart: { totalPrice: { value: 100 } } },
    [{ disabled: false }],
  ],
  [
    'an order that has become too small for instalments',
    [mode('EMI')],
    {
      cart: { installmentEligibleData: { emiEnabled: true, cartEligibility: false, minimumThreshold: 5000 } },
      installmentEligibleData: { emiEnabled: true, cartEligibility: true, minimumThreshold: 5000 },
    },
    [{ disabled: true }],
  ],
  [
    'too little for instalments',
    [mode('EMI')],
    { installmentEligibleData: { cartEligibility: false, minimumThreshold: 5000 } },
    [{ disabled: true, subtitle: expect.stringContaining('₹ 5,000') }],
  ],
  ['cash that costs nothing', [mode('COD_PAYMENT_MODE')], {}, [{ subtitle: '' }]],
  ['Apple Pay marked as disabled', [mode('APPLE_PAY', { enabled: false })], {}, [{ disabled: false }]],
])('the tiles for %s', (_, availablePaymentModes, record, tiles) => {
  const cart = { totalPriceWithTax: { value: 100 } };
  const billing = ObjectMapper.deserialize(BillingDetails, { cart, availablePaymentModes, ...record });
  const facts = { billing, cardId: '7', country: 'ae', currency: 'AED', isNothingToPay: false };
  expect(modeTiles(billing.storedPaymentModes, facts)).toMatchObject(tiles);
});

test('paying in full is a plan on the wire, and none under the total; cash carries none', () => {
  const details = ObjectMapper.deserialize(InstallmentDetail, {
    plans: [{ installmentAmountFormatted: 'AED 90' }],
  });
  const choice = (selectedMOP: string) => {
    const billing = ObjectMapper.deserialize(BillingDetails, { selectedMOP });
    return instalmentChoice({ billing, details, issuerCode: 'B', currency: 'AED' }, '');
  };
  const { record, description } = choice('CREDIT_CARD');
  expect(JSON.parse(atob(record))).toMatchObject({ installmentPlanId: '', tenure: -1 });
  expect(description).toBe('');
  expect(choice('COD_PAYMENT_MODE').record).toBe('');
});

const eligible = { installmentEligibleData: { cartEligibility: true, minimumThreshold: 500 } };

test.each([
  ['is sent where the total has risen to what it needs', 600, {}, [{ planCode: 'six' }], true, false],
  [
    'is sent where credit pays a part, and the order is eligible',
    400,
    eligible,
    [{ planCode: 'six' }],
    true,
    false,
  ],
  ['goes with a total that is too low for it', 400, {}, [{ planCode: 'six' }], false, false],
  ['is missed where its bank offers it no longer', 600, {}, [], false, true],
  [
    'goes with a total that credit pays',
    600,
    { paymentMode: mode('ZERO_COST'), deliveryMode: { code: 'standard-shipping' } },
    [],
    false,
    false,
  ],
])('a tapped plan %s', (_, value, told, plans, isSent, isGone) => {
  const offer = {
    // The bill came with a lower total, and mostly the basket tells nothing of instalments.
    billing: ObjectMapper.deserialize(BillingDetails, {
      cart: { totalPrice: { value }, ...told },
      selectedMOP: 'CREDIT_CARD',
      installmentEligibleData: { emiEnabled: true, cartEligibility: false, minimumThreshold: 500 },
    }),
    details: ObjectMapper.deserialize(InstallmentDetail, { plans }),
    issuerCode: 'B',
    currency: 'AED',
  };
  const choice = instalmentChoice(offer, 'six');
  expect([choice.record !== '', choice.isGone]).toEqual([isSent, isGone]);
  expect(choice.planCode).toBe(isSent ? 'six' : undefined);
});

test('a way to pay that the app cannot order with is not offered, though backend and storefront name it', () => {
  const supported = ['KNET', 'BARTER'];
  const billing = ObjectMapper.deserialize(BillingDetails, {
    availablePaymentModes: supported.map((code) => mode(code)),
  });
  const offered = payModeRules.offered(billing, { supported, hasTabby: true, hasApplePay: true });
  expect(offered.map(({ code }) => code)).toEqual(['KNET']);
});
