import { object, string } from 'yup';
import { type Birthday, birthdayRules, wholeBirthday } from '#/components/account/Birthday';
import { emailRule } from '#/components/account/emailRule';
import { fullNameRule } from '#/components/account/fullNameRule';
import { newPasswordRule } from '#/components/account/newPasswordRule';
import { shortNumberMessage } from '#/components/account/shortNumberMessage';
import { FormUtils } from '#/components/forms/FormUtils';
import { countryFacts } from '#/config/countryFacts';
import { I18nService } from '#/i18n/I18nService';
import type { Locale } from '#/i18n/Locale';

export interface SignUpValues extends Birthday {
  readonly fullName: string;
  readonly login: string;
  readonly password: string;
  readonly mobileNumber: string;
  readonly subscribeNewsLetter: boolean;
}

export const emptySignUp: SignUpValues = {
  fullName: '',
  login: '',
  password: '',
  mobileNumber: '',
  dateOfBirthDay: '',
  dateOfBirthMonth: '',
  subscribeNewsLetter: true,
};

function mobileRule(locale: Locale) {
  const { phonePattern, invalidPhoneKey } = countryFacts(locale.country);
  const digits = locale.isCountryUAEKSA
    ? string().matches(phonePattern, I18nService.t('myAccount:validateNumericValue'))
    : string()
        .matches(phonePattern, I18nService.t(invalidPhoneKey))
        .matches(FormUtils.numberRegex, I18nService.t('myAccount:validateNumberWithoutZero'));
  return digits.min(locale.phoneNumberLength, shortNumberMessage(locale));
}

/** The last failing rule of a field tells its message. */
export const validateSignUp = (locale: Locale, hasMobileField: boolean) =>
  FormUtils.validate((values: SignUpValues) =>
    object({
      fullName: fullNameRule(),
      login: emailRule(),
      password: newPasswordRule(locale),
      ...birthdayRules(values),
      ...(hasMobileField && { mobileNumber: mobileRule(locale) }),
    }),
  );

/** What the backend makes an account from. */
export function registrationOf(values: SignUpValues, locale: Locale, hasMobileField: boolean) {
  const { fullName, login, password, subscribeNewsLetter, mobileNumber } = values;
  const [firstName, ...otherNames] = fullName.trim().split(/\s+/);
  return {
    login,
    firstName,
    lastName: otherNames.join(' '),
    password,
    subscribeNewsLetter,
    ...(hasMobileField && { mobileNumber: locale.isdCode + mobileNumber }),
    ...wholeBirthday(values),
  };
}
