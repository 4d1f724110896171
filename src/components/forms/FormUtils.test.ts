/*
 * Checks the form helpers against small tables of input and expected result: validation messages,
 * text patterns, backend errors, gift card blocks, days of a month and dialling codes. Country,
 * region and messages are global settings, so the tests that depend on them set them first.
 */
import { object, string } from 'yup';
import { ConfigHelper } from '#/config/ConfigHelper';
import { countryFacts } from '#/config/countryFacts';
import { ApiClientError } from '#/http/ApiClientError';
import { FormUtils } from './FormUtils';
import { PhoneNumberUtils } from './PhoneNumberUtils';

const invalidPhone = 'myAccount:validate8DigitPhoneNumber';

// Several rules can fail at once, and the one declared last gives the message. An empty number
// breaks all four and reports "too short"; 012345678 has its nine digits and stops at "leading
// zero". That rule wants digits only, so the x in 1023x56789 fails it too.
test.each([
  ['ae', '501234567', undefined],
  ['ae', '', 'too short'],
  ['ae', '012345678', 'leading zero'],
  ['ae', '50123456', 'too short'],
  ['bh', '36001234', undefined],
  ['bh', '16001234', invalidPhone],
  ['bh', '06001234', 'leading zero'],
  ['qa', '55123456', undefined],
  ['qa', '05123456', 'leading zero'],
  ['qa', '15123456', 'myAccount:invalidQatarNumber'],
  ['eg', '1023x56789', 'leading zero'],
  ['kw', '5520123', 'too short'],
])('in %s the number "%s" gives the last failing rule: %s', (country, mobile, message) => {
  ConfigHelper.setCountryCode(country);
  const onFailure = jest.fn();
  const validate = FormUtils.validate(
    () =>
      object({
        mobile: string()
          .required('required')
          .matches(PhoneNumberUtils.getPhoneNumberRegex(), PhoneNumberUtils.getInvalidPhoneNumberKey())
          .matches(FormUtils.numberRegex, 'leading zero')
          .min(countryFacts(country).phoneNumberLength, 'too short'),
      }),
    onFailure,
  );
  expect(validate({ mobile })).toEqual(message ? { mobile: message } : {});
  // Called once per failed check, not once per broken rule: all failures arrive together in one
  // `ValidationError`.
  expect(onFailure).toHaveBeenCalledTimes(message ? 1 : 0);
});

test('a schema may depend on the values, and a fault in it is no field error', () => {
  const validate = FormUtils.validate(({ isGift }: { isGift: boolean; note: string }) =>
    object({ note: isGift ? string().required('note') : string() }),
  );
  expect(validate({ isGift: true, note: '' })).toEqual({ note: 'note' });
  expect(validate({ isGift: false, note: '' })).toEqual({});
  const broken = FormUtils.validate(() => {
    throw new Error('broken');
  });
  // Only a `ValidationError` becomes field messages. Any other error reaches the caller, so a
  // broken schema cannot pass for a wrong input.
  expect(() => broken({})).toThrow('broken');
});

test.each([
  [
    'fullnameRegex',
    ['Mona Ali', 'منى علي', 'Abdul Rahman Al-Harbi', "A. P. D'Souza"],
    ['Mona', '- Mona .', 'M 2'],
  ],
  ['cardNameRegex', ['MONA ALI', 'M_A+B', "J. O'NEIL-KHAN"], ['MONÁ', '']],
  ['poboxRegex', ['12345', '12345-6789'], ['', '1234', '12345-']],
  ['emailRegex', ['a.b@c.com'], ['a+b@c.com', 'a@c', 'a@c.museum']],
  ['addressRegex', ['Villa', 'فيلا #5, شارع'], ['Vill', 'Villa ٥٥']],
] as const)('%s', (name, accepted, refused) => {
  // The patterns carry no g flag, so `test` keeps no position from one text to the next.
  const passes = (text: string) => FormUtils[name].test(text);
  expect(accepted.filter((text) => !passes(text))).toEqual([]);
  expect(refused.filter(passes)).toEqual([]);
});

test('of the backend errors only those of a field reach it, the later one of a field wins', () => {
  ConfigHelper.config = { apiErrorMessages: { taken: 'Already taken' } };
  const type = 'ValidationError';
  const error = new ApiClientError('failed', {
    errors: [
      { type, subject: 'login', message: 'first' },
      { type, subject: 'login', message: 'taken' },
      { type: 'DuplicateUidError', subject: 'mobile', message: 'other' },
    ],
  });
  // Both login errors have the right type, and the later entry overwrites the earlier under the
  // same key. The mobile error is dropped for its type, not for its field.
  expect(FormUtils.formatHybrisErrorsToFormErrors(error)).toEqual({ login: 'Already taken' });
  expect(FormUtils.formatHybrisErrorsToFormErrors(new Error('no details'))).toEqual({});
});

// 12-34-56 loses its dashes first and then reads 12345 6. A space goes in only where another digit
// follows, so 12345678 in blocks of four ends without one.
test.each([
  ['gcc', '1234', '1234'],
  ['gcc', '123456789012', '12345 67890 12'],
  ['gcc', '12-34-56', '12345 6'],
  ['gcc', '1'.repeat(26), `${Array(5).fill('11111').join(' ')} 1`],
  ['in', '12345678', '1234 5678'],
  ['in', '1'.repeat(17), `${Array(4).fill('1111').join(' ')} 1`],
])('in region %s the gift card %s reads %s', (region, typed, shown) => {
  jest.spyOn(ConfigHelper, 'getRegion').mockReturnValue(region);
  expect(FormUtils.formatGiftCardNumber(typed)).toBe(shown);
});

// No year is known here, so February is given 29 days. An empty day counts as -1, which is below
// the length of any month.
test.each([
  ['02', '30', false],
  ['02', '29', true],
  ['04', '31', false],
  ['02', '', true],
])('month %s has day "%s": %s', (month, dateOfBirthDay, fits) => {
  expect(FormUtils.validateDateForMonth(month, { values: { dateOfBirthDay } })).toBe(fits);
});

// All four spellings lead to the same pair, so a code that is already there is not added twice,
// and a leading 0 gives way to it.
test.each([
  ['+971501234567', '501234567', '+971501234567'],
  ['971501234567', '501234567', '+971501234567'],
  ['0501234567', '501234567', '+971501234567'],
  ['501234567', '501234567', '+971501234567'],
])('the dialling code of %s', (number, without, withCode) => {
  expect(PhoneNumberUtils.removeIsdCodeFrom(number, '+971')).toBe(without);
  expect(PhoneNumberUtils.addIsdCodeTo(number, '+971')).toBe(withCode);
});
