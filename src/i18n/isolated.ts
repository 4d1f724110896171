import { I18nService } from '#/i18n/I18nService';

/** "120 x 180 cm" or "Happy birthday!" keeps its order within an Arabic line. */
export const isolated = (text: string): string => (I18nService.isRTL ? `\u2068${text}\u2069` : text);
