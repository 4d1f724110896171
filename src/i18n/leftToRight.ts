import { I18nService } from '#/i18n/I18nService';
import { StringUtils } from '#/utils/StringUtils';

/** Keeps a plus before its number, and groups of digits in their order, in an Arabic line. */
export const leftToRight = (text: string): string =>
  I18nService.isRTL ? StringUtils.getLTRUnicodeEmbededText(text) : text;
