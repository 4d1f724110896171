import { ConfigHelper } from '#/config/ConfigHelper';
import { DisallowedInputCharacters } from './DisallowedInputCharacters';
import { typedText } from './typedText';

test.each([
  [['5'], '4', '5'],
  [['5'], '05012', '55012'],
  [['5'], '+5 0-1x', '501'],
  [['5', '7'], '71', '71'],
  [['5'], '', ''],
  [[], '081', '081'],
])('where mobile numbers begin with %j, "%s" becomes "%s"', (firstDigitOfPhoneNumber, typed, kept) => {
  ConfigHelper.config = { firstDigitOfPhoneNumber };
  expect(typedText(typed, 'phone')).toBe(kept);
});

test.each([
  ['ae', '', '0501234567', '501234567'],
  ['ae', '', '+971501234567', '501234567'],
  ['ae', '', '00971 (0)50 123 4567', '501234567'],
  ['ae', '', '٠٥٠١٢٣٤٥٦٧', '501234567'],
  ['ae', '5', '5+971 50 123 4567', '501234567'],
  ['ae', '559999999', '0501234567', '501234567'],
  ['ae', '', '0401234567', '540123456'], // no mobile number
  ['ae', '50', '50١', '501'],
  ['ae', '501234567', '5091234567', '501234567'], // full
  ['in', '', '+91 91234 56789', '9123456789'],
  ['in', '', '9123456789', '9123456789'],
  ['in', '0812345678', '08123456789', '0812345678'], // typed, not pasted
])('in %s a phone field that held "%s" makes of "%s" the number %s', (country, before, text, kept) => {
  const isIndia = country === 'in';
  jest.spyOn(ConfigHelper, 'getCountryCode').mockReturnValue(country);
  ConfigHelper.config = { firstDigitOfPhoneNumber: isIndia ? [] : ['5'] };
  expect(typedText(text, 'phone', { before, maxLength: isIndia ? 10 : 9 })).toBe(kept);
});

test('other kinds of field', () => {
  expect(typedText('٠١٩۴', 'number')).toBe('0194');
  expect(typedText('١٢٣٤٥٦', 'grouped-number')).toBe('12345 6');
  expect(typedText('0 12a', 'number')).toBe('012');
  expect(typedText('a+b,<c>@d.com', 'email')).toBe('a+bc@d.com');
  expect(
    typedText('فيلا ٣٤، King’s <Rd>', 'default', {
      disallowedCharacters: DisallowedInputCharacters.addressRegex,
    }),
  ).toBe("فيلا 34، King's Rd");
  expect(
    typedText("O'Neil 3 منى٣", 'default', { disallowedCharacters: DisallowedInputCharacters.fullName }),
  ).toBe("O'Neil  منى");
});
