import { StringUtils } from './StringUtils';

jest.mock('#/platform/settings/buildSettings', () => ({
  buildSettings: { STAGING_USER_INFO: 'shop.test:secret@', STAGING_USER_INFO_INDIA: 'shop.in:secret@' },
}));

test.each([
  [1234, 'AED', 'AED 1,234'],
  [1234.5, 'AED', 'AED 1,234.50'],
  [999, 'INR', '₹ 999'],
  [1234567.891, 'SAR', 'SAR 1,234,567.89'],
  [1234567.891, 'KWD', 'KWD 1,234,567.891'],
  [1.5, 'OMR', 'OMR 1.500'],
])('price text of %d %s', (value, currency, text) => {
  expect(StringUtils.getIsoFormattedPrice(value, currency)).toBe(text);
});

test.each([
  ['12.00', '12'],
  ['12.50', '12.50'],
  ['12.000', '12.000'],
  [12, '12'],
])('validated price of %s', (value, text) => {
  expect(StringUtils.priceValidator(value)).toBe(text);
});

test('grouping leaves the decimals alone', () => {
  expect(StringUtils.numberWithCommas(1000000)).toBe('1,000,000');
  expect(StringUtils.numberWithCommas(1234.5678)).toBe('1,234.5678');
});

test.each([
  ['https://www.shop.com/en/p?id=1&x=2', true],
  ['//media.shop.com/a.png', true],
  ['https://name:word@uat1.shop.com', true],
  ['http://127.0.0.1:8080/x', true],
  ['http://localhost:8080', false],
  ['icon', false],
  ['https://www.shop.com/a b', false],
  ['see https://www.shop.com', false],
])('address %s', (text, isValid) => {
  expect(StringUtils.isValidUrl(text)).toBe(isValid);
});

test.each([
  ['<p>Hello</p>', true],
  ['plain <b>bold</b> words', true],
  ['<b>a</b> words <b>c</b>', true],
  ['<br>\n<img src="a">', true],
  ['Tea &amp; cakes', true],
  ['Tea & cakes; 5 < 10 > 2', false],
  ['', true],
  [undefined, true],
])('markup in %s', (text, isHTML) => {
  expect(StringUtils.isHTML(text)).toBe(isHTML);
});

test.each([
  [' -1.5e2 ', -150],
  ['  ', 0],
  ['0x10', Number.NaN],
  ['12a', Number.NaN],
])('number of "%s"', (text, number) => {
  expect(StringUtils.stringToNumber(text)).toBe(number);
});

test('masks', () => {
  expect(StringUtils.mask('4111111111111111')).toBe('************1111');
  expect(StringUtils.mask('123')).toBe('123');
  expect(StringUtils.maskedEmailAddress('sara@shop.com')).toBe('s***@shop.com');
  expect(StringUtils.formatLoyaltyCardNumber('************1111')).toBe('**** **** **** 1111');
  expect(StringUtils.formatLoyaltyCardNumber('1234567890')).toBe('12 3456 7890');
});

test('words and lists', () => {
  expect(StringUtils.toTitleCase("wOMEN's ae")).toBe("Women's Ae");
  expect(StringUtils.withNameCapitals("Élan iPhone TV women's (new) 100ml")).toBe(
    "Élan iPhone TV Women's (New) 100ml",
  );
  expect(StringUtils.withNameCapitals('DARK ÉLAN 3M')).toBe('Dark Élan 3M');
  expect(StringUtils.withNameCapitals('شاشات TV')).toBe('شاشات TV');
  expect(StringUtils.toCommaSeparatedString(['a', 'b', 'c'])).toBe('a, b and c.');
  expect(StringUtils.toCommaSeparatedString(['a'])).toBe('a.');
  expect(StringUtils.toCommaSeparatedString([])).toBe('');
  expect(StringUtils.getLastNCharacters('05', 2) + StringUtils.getLastNCharacters('7', 2)).toBe('057');
});

test('query of an address', () => {
  const read = StringUtils.queryParamsFromURL;
  expect(read('https://shop.com/reset?token=a%2Bb%3D&x=1+2&x=%zz&flag#?no=1')).toEqual({
    token: 'a+b=',
    x: ['1 2', '%zz'],
    flag: undefined,
  });
  expect(read('https://shop.com')).toEqual({});
});

test('base64 of UTF-8', () => {
  expect(StringUtils.base64Encode('دبي')).toBe('2K/YqNmK');
  expect(StringUtils.base64Decode('2K/YqNmK')).toBe('دبي');
  expect(StringUtils.base64Encode('\ud800')).toBe('');
  expect(StringUtils.base64Decode('/w==')).toBe('');
});

test.each([
  ['https://uat1.shop.com/uat/x/', 'https://shop.test:secret@uat1.shop.com/uat/x/'],
  ['https://www.shop.com/evaluate', 'https://www.shop.com/evaluate'],
  ['https://other.com/?next=uat1.shop.com', 'https://other.com/?next=uat1.shop.com'],
  ['https://uat1@other.com/', 'https://uat1@other.com/'],
])('only staging hosts see the staging password: %s', (url, updated) => {
  expect(StringUtils.getUpdatedUrl(url)).toBe(updated);
  expect(StringUtils.stripUATCredentialsFromURLIfPresent(updated)).toBe(url.replace(/\/$/, ''));
});
