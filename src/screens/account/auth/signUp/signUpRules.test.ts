import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { Locale } from '#/i18n/Locale';
import { emptySignUp, registrationOf, validateSignUp } from './signUpRules';

beforeAll(() => I18nService.init());

const filled = { ...emptySignUp, fullName: 'Sara Al  Amin ', login: 'sara@example.com', password: 'Secret' };
const inCountry = (country: string) => {
  ConfigHelper.setCountryCode(country);
  return new Locale('en', country, 'gcc');
};

test.each([
  ['ae', { fullName: '' }, 'namePlaceholder'],
  ['ae', { fullName: 'Sara' }, 'validateFullName'],
  ['ae', { login: '' }, 'requiredEmailMessage'],
  ['ae', { login: 'sara.example.com' }, 'validEmailMessage'],
  ['ae', { password: '' }, 'minLengthPasswordMessage'],
  ['ae', { mobileNumber: '' }, 'validate9DigitNumber'],
  ['eg', { mobileNumber: '102345678' }, 'validate10DigitNumber'],
  ['bh', { mobileNumber: '16001234' }, 'validate8DigitPhoneNumber'],
  ['qa', { mobileNumber: '47123456' }, 'invalidQatarNumber'],
  ['kw', { mobileNumber: '05201234' }, 'validateNumberWithoutZero'],
] as const)('%s refuses %j', (country, change, key) => {
  const errors = validateSignUp(inCountry(country), 'mobileNumber' in change)({ ...filled, ...change });
  expect(errors).toEqual({ [Object.keys(change)[0]]: I18nService.t(`myAccount:${key}`) });
});

test('a password that holds what the shop does not take is refused, and told why', () => {
  const refusal = (country: string, password: string) =>
    validateSignUp(inCountry(country), false)({ ...filled, password }).password;
  expect(refusal('ae', 'Sun-flower-12')).toMatch(/: -$/);
  expect(refusal('in', 'زهرة-12')).toMatch(/: ز ه ر ة -$/);
  expect(refusal('ae', 'زهرة_12')).toBeUndefined();
});

test('a month needs its day; a day alone passes and is not sent', () => {
  const validate = validateSignUp(inCountry('ae'), false);
  expect(Object.keys(validate({ ...filled, dateOfBirthMonth: '02' }))).toEqual(['dateOfBirthDay']);
  const dayAlone = { ...filled, dateOfBirthDay: '07' };
  expect(validate(dayAlone)).toEqual({});
  expect(registrationOf(dayAlone, inCountry('ae'), false)).not.toHaveProperty('dateOfBirthDay');
});

test('the record keeps a third name, and a number only while its field is shown', () => {
  const values = { ...filled, fullName: 'Sara Al  Amin ', mobileNumber: '509712345' };
  expect(registrationOf(values, inCountry('ae'), true)).toMatchObject({
    firstName: 'Sara',
    lastName: 'Al Amin',
    mobileNumber: '+971509712345',
  });
  expect(registrationOf(values, inCountry('ae'), false)).not.toHaveProperty('mobileNumber');
});
