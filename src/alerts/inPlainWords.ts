import { isTechnical } from '#/http/technicalTexts';
import { I18nService } from '#/i18n/I18nService';

/** The one door for whatever is drawn: of a message for developers the shopper gets the general text. */
export const inPlainWords = <Text extends string | undefined>(text: Text): Text | string =>
  isTechnical(text) ? I18nService.t('common:genericError') : text;
