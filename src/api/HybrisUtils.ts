import { ConfigHelper } from '#/config/ConfigHelper';
import { untranslated } from '#/http/technicalTexts';
import { I18nService } from '#/i18n/I18nService';

export const HybrisUtils = {
  /** The shopper's text for a message key of the commerce backend; a message without one is shown as it came. */
  apiErrorMessage(key: string): string {
    try {
      return Object.hasOwn(ConfigHelper.getApiErrorMessages(), key)
        ? ConfigHelper.getApiErrorMessagesByError(key)
        : untranslated(key);
    } catch {
      return I18nService.t('checkOut:oops');
    }
  },

  /** Whether this is the text of such a key, and not words that the backend has written itself. */
  isTextOfKey: (text: string): boolean =>
    Object.keys(ConfigHelper.getApiErrorMessages()).some((key) => HybrisUtils.apiErrorMessage(key) === text),
};
