import { string } from 'yup';
import { I18nService } from '#/i18n/I18nService';
import { FormUtils } from '../forms/FormUtils';

const { t } = I18nService;

/** A keyboard may leave a blank behind the last name. */
const withSingleBlanks = (name: unknown) =>
  typeof name === 'string' ? name.trim().replace(/\s+/g, ' ') : name;

/** Two or three names. `whenShort` tells that one of them is missing. */
export const fullNameRule = (whenShort = t('myAccount:validateFullName')) =>
  string()
    .transform(withSingleBlanks)
    .matches(FormUtils.fullnameRegex, ({ value }: { value: string }) => {
      if (!FormUtils.lettersRegex.test(value)) return t('myAccount:alphabetsOnly');
      return value.split(' ').length > 3 ? t('myAccount:tooManyNames') : whenShort;
    })
    .required(t('myAccount:namePlaceholder'));
