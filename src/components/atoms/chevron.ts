import { I18nService } from '#/i18n/I18nService';

/** Glyphs are not mirrored with the layout: these point the way that the language is read, and against it. */
export const chevron = {
  onward: () => (I18nService.isRTL ? 'chevron-left' : 'chevron-right'),
  back: () => (I18nService.isRTL ? 'chevron-right' : 'chevron-left'),
};
