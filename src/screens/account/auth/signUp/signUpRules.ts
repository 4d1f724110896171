import { object } from 'yup';
import { type Birthday, birthdayRules, wholeBirthday } from '#/components/account/Birthday';
import { emailRule } from '#/components/account/emailRule';
import { fullNameRule } from '#/components/account/fullNameRule';
import { mobileNumberRule } from '#/components/account/mobileNumberRule';
import { newPasswordRule } from '#/components/account/newPasswordRule';
import { FormUtils } from '#/components/forms/FormUtils';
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

/** The last failing rule of a field tells its message. */
export const validateSignUp = (locale: Locale, hasMobileField: boolean) =>
  FormUtils.validate((values: SignUpValues) =>
    object({
      fullName: fullNameRule(),
      login: emailRule(),
      password: newPasswordRule(locale),
      ...birthdayRules(values),
      ...(hasMobileField && { mobileNumber: mobileNumberRule(locale) }),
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
