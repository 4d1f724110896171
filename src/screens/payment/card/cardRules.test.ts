import { FormUtils } from '#/components/forms/FormUtils';
import { GatewayResults } from '#/features/payment/gateway/GatewayResults';
import { BillingDetails } from '#/features/payment/models/BillingDetails';
import { I18nService } from '#/i18n/I18nService';
import { type CardValues, cardRules, emptyCard } from './cardRules';
import { registeredCard } from './registeredCard';

beforeAll(() => I18nService.init());

const card = {
  ...emptyCard,
  cardNumber: '4'.repeat(16),
  cardHolderName: 'Omar N',
  MM: '04',
  YY: '2031',
  cvv: '123',
};
const amex = { cardNumber: '378282246310005', cvv: '1234' };
const gulf = { isGCC: true, isEmi: false, picksAddress: false, isAmexEnabled: true };

test.each([
  [amex, {}, []],
  [amex, { isAmexEnabled: false }, ['cardNumber', 'cvv']],
  [{ cardHolderName: "J. O'Hara-Khan" }, {}, []],
  [{ cardHolderName: 'Zoë Khan' }, {}, ['cardHolderName']],
  [{}, { isGCC: false, picksAddress: true }, ['billingAddress', 'cardType']],
  [{}, { isGCC: false, isEmi: true }, ['bank', 'emiPlan']],
])('%j, asked with %j, fails in %j', (values, asked, fields) => {
  const validate = FormUtils.validate<CardValues>((all) => cardRules.schema(all, { ...gulf, ...asked }));
  expect(Object.keys(validate({ ...card, ...values })).sort()).toEqual(fields);
});

test('a card is good to the end of its month', () => {
  const hasExpired = (MM: string) => cardRules.hasExpired({ MM, YY: '2031' }, new Date(2031, 3, 30));
  expect(['03', '04'].map(hasExpired)).toEqual([true, false]);
});

test.each([
  ['41111', '411111', '411111'],
  ['411111', '4111111', undefined],
  ['555555', '4111111111111111', '411111'],
  ['4', '', ''],
])('from %s to %s a promotion is asked for %s', (before, now, bin) => {
  expect(cardRules.newBin(before, now)).toBe(bin);
});

describe("the backend's page about a new card", () => {
  const page = (validation: string) =>
    GatewayResults.read(`<cartValidationResponse>${validation}</cartValidationResponse><cart>
      <paymentMode><code>DEBIT_CARD</code></paymentMode>
      <paymentInfo><id>12345678901234567890</id><expiryMonth>04</expiryMonth><cardBinNumber>411111</cardBinNumber></paymentInfo>
    </cart>`);

  test('is read without guessing at numbers, also beside a validation that found nothing', () => {
    const { joined } = registeredCard.join(new BillingDetails(), page('<valid>true</valid>'));
    expect(joined.debitCardPaymentInfos).toMatchObject([
      { id: '12345678901234567890', expiryMonth: '04', cardBinNumber: 411111 },
    ]);
  });

  test('fails with a single error, which XML does not make a list', () => {
    const refused = page('<globalErrors><statusCode>Basket changed</statusCode></globalErrors>');
    expect(() => registeredCard.idOf(refused)).toThrow('Basket changed');
  });
});
