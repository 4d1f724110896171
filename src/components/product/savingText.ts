import { displayPrice } from '#/i18n/displayPrice';
import { I18nService } from '#/i18n/I18nService';
import type { PotentialPromotion } from '#/models/PotentialPromotion';

const { t } = I18nService;

/** "Save AED 30 (25%)", or as much of it as the promotion tells; nothing when nothing is saved. */
export function savingText(
  currency: string,
  { savedAmount, percentageDiscount }: Pick<PotentialPromotion, 'savedAmount' | 'percentageDiscount'>,
): string {
  if (savedAmount < 0) return '';
  const saving = t('common:saveNoun') + displayPrice(currency, savedAmount);
  const share = Math.floor(percentageDiscount);
  return share < 0 ? saving : `${saving} (${share}${t('common:percentageNoun')})`;
}
