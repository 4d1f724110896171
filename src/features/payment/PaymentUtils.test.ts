import { Parser } from 'htmlparser2';
import { GatewayResults } from './gateway/GatewayResults';
import { PaymentUtils } from './PaymentUtils';

test.each([
  ['4508500', 'VISA'],
  ['508500', 'RUPAY'],
  ['652150123', 'RUPAY'],
  ['606984', 'MASTERCARD'],
  ['606985', 'RUPAY'],
  ['60698', 'MASTERCARD'],
  ['378282', 'MASTERCARD'],
])("India's gateway is told that %s is %s", (number, type) => {
  expect(PaymentUtils.detectCardType(number)).toBe(type);
});

test.each([
  ['reservation.failure.code', false, false, 'BasketScreen'],
  ['reservation.failure.code', true, false, 'ProductDetails'],
  ['reservation.failure.code', true, true, 'giftCardList'],
  ['dms.stock.enquiry.failed', true, false, 'Shipping'],
  ['dms.stock.enquiry.failed', false, true, 'giftCardAddContactDetailsScreen'],
  ['checkout.card.declined.by.bank.error', false, false, ''],
])('%s (buy now: %s, gift card: %s) leads to "%s"', (code, isBuyNow, isGiftCard, route) => {
  expect(PaymentUtils.handlePlaceOrderErrorNavigations(code, isBuyNow, isGiftCard)).toBe(route);
});

test("a gateway's form posts a name letter for letter, and no field for a plan that is not there", () => {
  const name = `"><script>O'Hara &amp; Co`;
  const posted: Record<string, string> = {};
  new Parser({
    onopentag(tag, attributes) {
      if (tag === 'input') posted[attributes.name] = attributes.value;
    },
  }).end(
    PaymentUtils.getPaymentRequestHTMLGCC(
      { card_holder_name: name, merchant_extra4: '' },
      'https://pay.example',
    ),
  );
  expect(posted).toMatchObject({ card_holder_name: name, signature: '' });
  expect(posted).not.toHaveProperty('merchant_extra4');
});

const marker = 'payments/processPaymentResponse';
test.each([
  [`https://shop.example/v2/${marker}?id=1`, true],
  [`https://shop.example/login?next=${marker}`, false],
  [`https://shop.example/#${marker}`, false],
  [`http://shop.example/${marker}`, false],
  [`https://shop.example.evil.example/${marker}`, false],
  [`https://shop.example@evil.example/${marker}`, false],
  [`data:text/html,${marker}`, false],
])('a result at %s is believed: %s', (address, isBelieved) => {
  expect(GatewayResults.isPaymentResult(address, ['', 'https://shop.example/api'])).toBe(isBelieved);
});

const status = (word: string) =>
  `<authorizationResult><paymentStatus>${word}</paymentStatus></authorizationResult>`;
const error = (code: string) => `<globalErrors><statusCode>${code}</statusCode></globalErrors>`;
const validation = (inside: string) => `<cartValidationResponse>${inside}</cartValidationResponse>`;
test.each([
  ["an iPhone's inside of the document", validation(status('SUCCESS')), { isPaid: true }],
  [
    "Android's viewer around it",
    `<head><meta></head><body><div><tVGCheckout>${validation(status('FAILURE') + error('no'))}</tVGCheckout></div><div>&lt;tVGCheckout&gt;<br></div></body>`,
    { isPaid: false, code: 'no' },
  ],
  [
    'several errors',
    validation(error('a') + error('b')),
    { isPaid: false, code: 'checkout.error.authorization.failed' },
  ],
  ['a page that is no result', '<body>SUCCESS</body>', undefined],
])('reads %s', (_, markup, result) => {
  expect(GatewayResults.paymentResultOf(GatewayResults.read(markup))).toEqual(result);
});
