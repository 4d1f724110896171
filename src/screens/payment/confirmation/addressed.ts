import { I18nService } from '#/i18n/I18nService';
import { leftToRight } from '#/i18n/leftToRight';

const { t } = I18nService;

type Opening = 'npsPleaseHelpUs_ToServeUsBetter' | 'npsThankYouForHelpingUs' | 'npsThankYouForRating';

/** What is said to the buyer by name. An order may come without one. */
export const addressed = {
  // The Arabic text has its mark at the left of the name, whichever script that is in.
  thanks: (userName: string): string =>
    userName
      ? t('checkOut:thankYou') + leftToRight(t('checkOut:userName', { userName }))
      : t('discovery:thankYou'),

  /** The sentences begin with the name: a Latin one must not turn an Arabic sentence round. */
  opening(key: Opening, userName: string): string {
    const sentence = t(`checkOut:${key}`, { name: I18nService.isRTL ? `\u200F${userName}` : userName });
    return userName ? sentence : sentence.replace(/^\u200F?[,،] (.)/u, (_, first) => first.toUpperCase());
  },
};
