import { object, string } from 'yup';
import { I18nService } from '#/i18n/I18nService';

export const longestPassword = 35;

export interface Passwords {
  readonly oldPassword: string;
  readonly newPassword: string;
}

const passwordRule = (whenEmpty: string) =>
  string()
    .min(6, I18nService.t('myAccount:passwordTooShort'))
    .max(longestPassword, I18nService.t('myAccount:passwordTooLong'))
    .required(whenEmpty);

export const getChangePasswordSchema = ({ oldPassword }: Passwords) =>
  object({
    oldPassword: passwordRule(I18nService.t('myAccount:enterOldPassword')),
    newPassword: passwordRule(I18nService.t('myAccount:requireNewPassword')).test(
      'differs',
      I18nService.t('myAccount:passwordsCanNotBeSame'),
      (password) => !password || password !== oldPassword,
    ),
  });
