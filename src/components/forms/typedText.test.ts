import { ConfigHelper } from '#/config/ConfigHelper';
import { DisallowedInputCharacters } from './DisallowedInputCharacters';
import { typedText } from './typedText';

test.each([
  [['5'], '4', '5'],
  [['5'], '0501234567', '5501234567'],
  [['5'], '+5 0-1x', '501'],
  [['5', '7'], '71', '71'],
  [['5'], '', ''],
  [[], '081', '081'],
])('where mobile numbers begin with %j, "%s" becomes "%s"', (firstDigitOfPhoneNumber, typed, kept) => {
  ConfigHelper.config = { firstDigitOfPhoneNumber };
  expect(typedText(typed, 'phone')).toBe(kept);
});

test('other kinds of field', () => {
  expect(typedText('0 12a', 'number')).toBe('012');
  expect(typedText('a+b,<c>@d.com', 'email')).toBe('a+bc@d.com');
  expect(typedText("O'Neil 3 منى٣", 'default', DisallowedInputCharacters.fullName)).toBe("O'Neil  منى");
});
