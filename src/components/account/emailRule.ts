import { string } from 'yup';
import { I18nService } from '#/i18n/I18nService';

export const emailRule = () =>
  string()
    .email(I18nService.t('myAccount:validEmailMessage'))
    .required(I18nService.t('myAccount:requiredEmailMessage'));
