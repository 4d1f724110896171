import { object, type StringSchema } from 'yup';
import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { Locale } from '#/i18n/Locale';
import { emailRule } from '../account/emailRule';
import { fullNameRule } from '../account/fullNameRule';
import { mobileNumberRule } from '../account/mobileNumberRule';
import { FormUtils } from './FormUtils';
import { type InputType, typedText } from './typedText';

beforeAll(() => I18nService.init());

/** What a form sends of a text, or why it does not. */
function outcome(inputType: InputType, rule: () => StringSchema<string | undefined>) {
  const check = FormUtils.validate<{ field: string }>(() => object({ field: rule() }));
  const sent = (field: string) => check({ field }).field ?? check.checked({ field }).field;
  return {
    pasted: (text: string) => sent(typedText(text, inputType)),
    typed: (text: string) =>
      sent([...text].reduce((held, character) => typedText(held + character, inputType), '')),
  };
}

const invalid = 'Please enter a valid mobile number';
const long = (digits: number) => `Mobile number should be ${digits} digits long.`;
const zero = 'Please enter your mobile number without the first 0';

test.each([
  ['ae', '0501234567', '501234567'],
  ['ae', '+971501234567', '501234567'],
  ['ae', '971 50 123 4567', '501234567'],
  ['ae', '00971 (0)50 123 4567', '501234567'],
  ['ae', '٠٥٠١٢٣٤٥٦٧', '501234567'],
  ['ae', '401234567', invalid],
  ['ae', '043456789', zero],
  ['ae', '5012345678', long(9)],
  ['ae', '+44 7911 123456', invalid],
  ['sa', '0512345678', '512345678'],
  ['sa', '00966512345678', '512345678'],
  ['sa', '447911123456', long(9)],
  ['sa', '051234567', zero],
  ['bh', '+973 3600 1234', '36001234'],
  ['bh', '16001234', invalid],
  ['kw', '965 5520 1234', '55201234'],
  ['kw', '96512345', '96512345'],
  ['qa', '0097477123456', '77123456'],
  ['om', '+968 9681 2345', '96812345'],
  ['eg', '01023456789', '1023456789'],
  ['eg', '+201023456789', '1023456789'],
  ['in', '+91 91234 56789', '9123456789'],
  ['in', '9123456789', '9123456789'],
  ['in', '09123456789', '9123456789'],
  ['in', '+65 9123 4567', invalid],
])('in %s the mobile number %s, typed or pasted, is sent as "%s"', (country, text, sent) => {
  ConfigHelper.setCountryCode(country);
  ConfigHelper.config = { firstDigitOfPhoneNumber: country === 'ae' ? ['5'] : [] };
  const phone = outcome('phone', () => mobileNumberRule(new Locale('en', country)));
  expect([phone.typed(text), phone.pasted(text)]).toEqual([sent, sent]);
});

const leaveOut = (characters: string) => `Please replace these characters: ${characters}`;

test.each([
  ['email', 'maya.o’brien+1@example.com ', "maya.o'brien+1@example.com"],
  ['email', 'maya&co@example.com', leaveOut('&')],
  ['email', 'maya@gmailcom', 'Please enter a valid email address'],
  ['email', 'maya khan@example.com', 'Please enter a valid email address'],
  ['default', 'Maria D’Souza ', "Maria D'Souza"],
  ['default', 'A. P.  Singh', 'A. P. Singh'],
  ['default', 'Anne-Marie Khan', 'Anne-Marie Khan'],
  ['default', 'عبد الرحمن آل سعود', 'عبد الرحمن آل سعود'],
  ['default', 'Renée Khan 2', leaveOut('é 2')],
  ['default', 'Maya .', 'Please enter your first and last name'],
] as const)('of the %s field "%s" becomes "%s"', (inputType, text, sent) => {
  const field = outcome(inputType, inputType === 'email' ? emailRule : fullNameRule);
  expect([field.typed(text), field.pasted(text)]).toEqual([sent, sent]);
});

test.each([
  ['number', ' 560 ٠٠١', '560001'],
  ['number', '५৬௦౦൦1', '560001'],
  ['grouped-number', '١٢٣٤٥-٦', '12345 6'],
  ['default', 'Café 24/12 ', 'Café 24/12 '],
] as const)('a %s field holds "%s" as "%s"', (inputType, text, held) =>
  expect(typedText(text, inputType)).toBe(held),
);
