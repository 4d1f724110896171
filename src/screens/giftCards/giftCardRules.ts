import { object, string } from 'yup';
import { emailRule } from '#/components/account/emailRule';
import { fullNameRule } from '#/components/account/fullNameRule';
import { mobileNumberRule } from '#/components/account/mobileNumberRule';
import { PhoneNumberUtils } from '#/components/forms/PhoneNumberUtils';
import { I18nService } from '#/i18n/I18nService';
import type { Locale } from '#/i18n/Locale';

const { t } = I18nService;

const person = () => ({
  fullName: fullNameRule(t('common:validateFullName')),
  emailAddress: emailRule(),
});

function senderNumber(locale: Locale) {
  if (!locale.isRegionGCC) return string();
  if (!locale.isCountryUAEKSA) return mobileNumberRule(locale);
  return string()
    .required(t('myAccount:validateNumber'))
    .matches(PhoneNumberUtils.getPhoneNumberRegex(), t('myAccount:validateNumericValue'))
    .min(locale.phoneNumberLength, t('myAccount:validate9DigitNumber'));
}

/** What the two forms of a purchase accept. */
export const giftCardRules = {
  recipient: () =>
    object({ ...person(), chooseAnAmount: string().required(t('giftCard:requiredAmountMessage')) }),
  sender: (locale: Locale) => object({ ...person(), mobileNumber: senderNumber(locale) }),
};
