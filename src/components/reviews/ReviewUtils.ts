import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { theme } from '#/theme/theme';

const { colors, viewport } = theme;

const words = [
  'discovery:meh',
  'discovery:okay',
  'discovery:good',
  'discovery:fab',
  'discovery:awesome',
] as const;

/** By the number of products. */
const fullHeights = [380, 380, 510, 670, viewport.height * 0.8];

/** The small rules of rating and reviewing. */
export const ReviewUtils = {
  getRatingsWord: (rating: number): string => (words[rating - 1] ? I18nService.t(words[rating - 1]) : ''),

  /** When the order was placed for which the rating sheet last opened by itself. */
  isReviewModalShown: async (): Promise<number | null> =>
    (await LocalStorage.get<number>(LocalStorageKeys.REVIEW_MODAL_SHOWN)) ?? null,

  setModalHeight: ({ length }: readonly unknown[]) => ({
    initialHt: length > 1 ? 410 : 380,
    animateMoreHt: fullHeights[length] ?? viewport.height * 0.9,
  }),

  buttonTextColor(isPressed = false): string {
    if (!ConfigHelper.isConceptKarvel()) return colors.primaryColor;
    return isPressed ? colors.ickyGreen : colors.sickGreen;
  },
};
