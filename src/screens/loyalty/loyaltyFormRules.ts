import { object, string } from 'yup';
import { emailRule } from '#/components/account/emailRule';
import { fullNameRule } from '#/components/account/fullNameRule';
import { mobileNumberRule } from '#/components/account/mobileNumberRule';
import { DateUtil } from '#/i18n/DateUtil';
import { I18nService } from '#/i18n/I18nService';
import type { Locale } from '#/i18n/Locale';
import type { PlainTextKey } from '#/i18n/Translate';

/** By card number or by mobile number. */
export type LinkType = 'CN' | 'MN';

const t = (key: PlainTextKey) => I18nService.t(key);
const digits = /^[0-9]*$/;
const birthdayFormat = 'DD/MM/YYYY';

const card = (least: number) =>
  object({
    cardNumber: string()
      .matches(digits, t('myAccount:validateNumericValue'))
      .min(least, t('myAccount:invalidLoyaltyCardNumberMessage'))
      .max(16, t('myAccount:invalidLoyaltyCardNumberMessage')),
  });

const known = (locale: Locale) =>
  object({
    mobileNumber: mobileNumberRule(locale).required(t('myAccount:invalidLoyaltyMobileNumberMessage')),
  });

/** The rules of the programme's forms. Of a field's failing rules the last one tells the message. */
export const loyaltyFormRules = {
  birthdayFormat,

  link: (locale: Locale, type: LinkType) => (type === 'CN' ? card(16) : known(locale)),
  /** India's older cards are shorter. */
  olderLink: (locale: Locale, type: LinkType) =>
    type === 'CN' ? card(locale.isRegionGCC ? 16 : 5) : known(locale),

  /** Of a new account. */
  mobile: (locale: Locale) => object({ mobile: mobileNumberRule(locale) }),

  olderCode: () =>
    object({ otpValue: string().matches(/^[0-9]{4,5}$/, t('myAccount:verificationCodeError')) }),

  torvaneRewards: (locale: Locale) =>
    object({
      email: emailRule(),
      nameoncard: fullNameRule().required(t('common:validateFullName')),
      mobile: mobileNumberRule(locale),
      pobox: string().length(6, t('myAccount:validatePincodeValue')).required(t('myAccount:validatePincode')),
      dob: string()
        .required(t('common:dateOfBirthPlaceholder'))
        .test(
          'isAdult',
          t('myAccount:torvaneRewardsInvalidDOB'),
          (dob = '') => DateUtil.differenceInYears(dob, birthdayFormat) >= 18,
        ),
    }),
};
