import { string } from 'yup';
import { I18nService } from '#/i18n/I18nService';

export const newPasswordRule = () =>
  string()
    .required(I18nService.t('myAccount:requiredPasswordMessage'))
    .min(6, I18nService.t('myAccount:minLengthPasswordMessage'));
