import { DEFAULT_ERROR_MESSAGE } from '#/http/HttpConstants';
import { I18nService } from '#/i18n/I18nService';

/** The client's name for a failure that nobody explained is for logs; the shopper gets the general text. */
export const inPlainWords = <Text extends string | undefined>(text: Text): Text | string =>
  text === DEFAULT_ERROR_MESSAGE ? I18nService.t('common:genericError') : text;
