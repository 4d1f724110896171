import { string } from 'yup';
import { I18nService } from '#/i18n/I18nService';

/** What a shopper writes to be read: it is sent as it was written. A blank alone says nothing. */
export const proseRule = (longest: number, whenEmpty: string) =>
  string()
    .matches(/\S/, whenEmpty)
    .max(longest, I18nService.t('common:tooLong', { length: longest }));
