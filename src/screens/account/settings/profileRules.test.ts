import { FormUtils } from '#/components/forms/FormUtils';
import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { Locale } from '#/i18n/Locale';
import { Profile } from '#/models/Profile';
import { getFormSchema, initialProfileValues, isMobileNumberLocked, splitMobileNumber } from './profileRules';

beforeAll(() => I18nService.init());

const emirates = new Locale('en', 'ae');

test.each([
  ['ae', '+971509712345', '+971', '509712345'],
  ['ae', '971509712345', '+971', '509712345'],
  ['eg', '+201023456789', '+20', '1023456789'],
  ['ae', '+97336001234', '+973', '36001234'],
  ['ae', '+201012345671', '+20', '1012345671'],
  ['ae', '', '+971', ''],
])('in %s the stored number "%s" is shown as %s and "%s"', (country, mobileNumber, isdCode, mobileNo) => {
  const profile = new Profile({ mobileNumber, isMobileNumberVerificationRequired: true });
  expect(splitMobileNumber(profile, new Locale('en', country))).toEqual({ isdCode, mobileNo });
});

test.each([
  [{}, false, false],
  [{ mobileNumber: '+97336001234' }, true, true],
  [{ mobileNumber: '971509712345' }, true, false],
  [{ isUserBlockedForOtpRequest: true }, true, true],
  [{ loyaltyCardNumber: '1800' }, false, true],
  [{ loyaltyCardNumber: '1800' }, true, false],
])('with %j, loyalty following: %s, the number is locked: %s', (facts, canLoyaltyFollow, isLocked) =>
  expect(isMobileNumberLocked(new Profile(facts), emirates, canLoyaltyFollow)).toBe(isLocked),
);

test.each([
  [{ firstName: '  ' }, true, { firstName: 'common:errorFirstName' }],
  [{ firstName: 'Layla, B', lastName: "D'Souza-Khan" }, true, {}],
  [{ dateOfBirthMonth: '02' }, true, { dateOfBirthDay: 'myAccount:selectDayOfBirth' }],
  [{ mobileNo: '012345678' }, true, { mobileNo: 'myAccount:validateNumberWithoutZero' }],
  [{ mobileNo: '' }, false, {}],
] as const)('%j, number checked: %s, gives %j', (typed, isNumberChecked, keys) => {
  ConfigHelper.setCountryCode('ae');
  const profile = new Profile({ firstName: 'Omar', lastName: 'ناصر', gender: 'MALE' });
  const values = { ...initialProfileValues(profile, emirates), mobileNo: '501234567', ...typed };
  const errors = FormUtils.validate(() => getFormSchema(values, emirates, isNumberChecked))(values);
  expect(Object.entries(errors)).toEqual(
    Object.entries(keys).map(([field, key]) => [field, I18nService.t(key)]),
  );
});
