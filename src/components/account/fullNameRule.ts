import { string } from 'yup';
import { I18nService } from '#/i18n/I18nService';
import { FormUtils } from '../forms/FormUtils';

export const fullNameRule = () =>
  string()
    .matches(FormUtils.fullnameRegex, I18nService.t('myAccount:validateFullName'))
    .required(I18nService.t('myAccount:namePlaceholder'));
