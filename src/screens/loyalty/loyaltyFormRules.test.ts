import moment from 'moment';
import type { Schema } from 'yup';
import { FormUtils } from '#/components/forms/FormUtils';
import { I18nService } from '#/i18n/I18nService';
import { Locale } from '#/i18n/Locale';
import type { PlainTextKey } from '#/i18n/Translate';
import { loyaltyFormRules as rules } from './loyaltyFormRules';

const [emirates, india] = [new Locale('en', 'ae', 'gcc'), new Locale('en', 'in', 'in')];
const born = (days: number) =>
  moment().subtract(18, 'years').add(days, 'days').locale('en').format('DD/MM/YYYY');

beforeEach(() => jest.spyOn(I18nService, 't').mockImplementation((key) => key));

test.each<[string, () => Schema, Record<string, string>, PlainTextKey | undefined]>([
  [
    'a short card',
    () => rules.link(emirates, 'CN'),
    { cardNumber: '1'.repeat(15) },
    'myAccount:invalidLoyaltyCardNumberMessage',
  ],
  [
    'no number to link',
    () => rules.link(emirates, 'MN'),
    { mobileNumber: '' },
    'myAccount:invalidLoyaltyMobileNumberMessage',
  ],
  [
    'a short one',
    () => rules.link(emirates, 'MN'),
    { mobileNumber: '50123456' },
    'myAccount:validate9DigitNumber',
  ],
  ['India’s short cards', () => rules.olderLink(india, 'CN'), { cardNumber: '12345' }, undefined],
  [
    'the same in the Gulf',
    () => rules.olderLink(emirates, 'CN'),
    { cardNumber: '12345' },
    'myAccount:invalidLoyaltyCardNumberMessage',
  ],
  [
    'a leading zero',
    () => rules.mobile(emirates),
    { mobile: '050123456' },
    'myAccount:validateNumberWithoutZero',
  ],
  [
    'no number for a new account',
    () => rules.mobile(emirates),
    { mobile: '' },
    'myAccount:validate9DigitNumber',
  ],
  ['three digits of a code', rules.olderCode, { otpValue: '123' }, 'myAccount:verificationCodeError'],
  ['no name', () => rules.torvaneRewards(india), { nameoncard: '' }, 'common:validateFullName'],
  ['no pincode', () => rules.torvaneRewards(india), { pobox: '' }, 'myAccount:validatePincode'],
  ['eighteen today', () => rules.torvaneRewards(india), { dob: born(0) }, undefined],
  [
    'eighteen tomorrow',
    () => rules.torvaneRewards(india),
    { dob: born(1) },
    'myAccount:torvaneRewardsInvalidDOB',
  ],
])('%s', (_, schema, values, message) =>
  expect(FormUtils.validate(schema)(values)[Object.keys(values)[0]]).toBe(message),
);
