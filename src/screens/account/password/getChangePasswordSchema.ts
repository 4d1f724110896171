import { object, string } from 'yup';
import { DisallowedInputCharacters } from '#/components/forms/DisallowedInputCharacters';
import { holdsNone } from '#/components/forms/holdsNone';
import { I18nService } from '#/i18n/I18nService';

const longestPassword = 35;

export interface Passwords {
  readonly oldPassword: string;
  readonly newPassword: string;
}

const passwordRule = (whenEmpty: string) =>
  string().min(6, I18nService.t('myAccount:passwordTooShort')).required(whenEmpty);

/** The old password is whatever it is. */
export const getChangePasswordSchema = ({ oldPassword }: Passwords) =>
  object({
    oldPassword: passwordRule(I18nService.t('myAccount:enterOldPassword')),
    newPassword: holdsNone(
      passwordRule(I18nService.t('myAccount:requireNewPassword')),
      DisallowedInputCharacters.password,
    )
      .max(longestPassword, I18nService.t('myAccount:passwordTooLong'))
      .test(
        'differs',
        I18nService.t('myAccount:passwordsCanNotBeSame'),
        (password) => !password || password !== oldPassword,
      ),
  });
