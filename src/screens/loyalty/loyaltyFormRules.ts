import { object, string } from 'yup';
import { emailRule } from '#/components/account/emailRule';
import { fullNameRule } from '#/components/account/fullNameRule';
import { FormUtils } from '#/components/forms/FormUtils';
import { PhoneNumberUtils } from '#/components/forms/PhoneNumberUtils';
import { DateUtil } from '#/i18n/DateUtil';
import { I18nService } from '#/i18n/I18nService';
import type { Locale } from '#/i18n/Locale';
import type { PlainTextKey } from '#/i18n/Translate';

/** By card number or by mobile number. */
export type LinkType = 'CN' | 'MN';

const t = (key: PlainTextKey) => I18nService.t(key);
const digits = /^[0-9]*$/;
const birthdayFormat = 'DD/MM/YYYY';

function lengthMessage({ isCountryUAEKSA, phoneNumberLength }: Locale): string {
  if (isCountryUAEKSA) return t('myAccount:validate9DigitNumber');
  return t(phoneNumberLength === 10 ? 'myAccount:validate10DigitNumber' : 'myAccount:validate8DigitNumber');
}

const newMobile = (locale: Locale, patternKey: PlainTextKey = 'myAccount:validateNumericValue') =>
  string()
    .required(t('myAccount:validateNumber'))
    .matches(PhoneNumberUtils.getPhoneNumberRegex(), t(patternKey))
    .matches(FormUtils.numberRegex, t('myAccount:validateNumberWithoutZero'))
    .min(locale.phoneNumberLength, lengthMessage(locale));

const card = (least: number) =>
  object({
    cardNumber: string()
      .matches(digits, t('myAccount:validateNumericValue'))
      .min(least, t('myAccount:invalidLoyaltyCardNumberMessage'))
      .max(16, t('myAccount:invalidLoyaltyCardNumberMessage')),
  });

/** The rules of the programme's forms. Of a field's failing rules the last one tells the message. */
export const loyaltyFormRules = {
  birthdayFormat,

  link: (locale: Locale, type: LinkType) =>
    type === 'CN'
      ? card(16)
      : object({
          mobileNumber: string()
            .matches(digits, t('myAccount:validateNumericValue'))
            .length(locale.phoneNumberLength, lengthMessage(locale))
            .required(t('myAccount:invalidLoyaltyMobileNumberMessage')),
        }),

  create: (locale: Locale) =>
    object({
      mobile: newMobile(locale, locale.country === 'bh' ? 'myAccount:validate8DigitPhoneNumber' : undefined),
    }),

  olderLink(locale: Locale, type: LinkType) {
    if (type === 'CN') return card(locale.isRegionGCC ? 16 : 5);
    const invalid = t('myAccount:invalidLoyaltyMobileNumberMessage');
    return object({
      mobileNumber: string()
        .matches(PhoneNumberUtils.getPhoneNumberRegex(), invalid)
        .length(locale.phoneNumberLength, locale.isRegionGCC ? lengthMessage(locale) : invalid)
        .required(invalid),
    });
  },

  olderCode: () =>
    object({ otpValue: string().matches(/^[0-9]{4,5}$/, t('myAccount:verificationCodeError')) }),

  velora(locale: Locale) {
    const hasOwnPattern = locale.country === 'bh' || locale.country === 'qa';
    return object({
      mobile: newMobile(locale, hasOwnPattern ? PhoneNumberUtils.getInvalidPhoneNumberKey() : undefined),
    });
  },

  torvaneRewards: (locale: Locale) =>
    object({
      email: emailRule(),
      nameoncard: fullNameRule().required(t('common:validateFullName')),
      mobile: newMobile(locale),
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
