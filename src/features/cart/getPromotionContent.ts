import { ConfigHelper } from '#/config/ConfigHelper';
import { palette } from '#/theme/palette';
import { withoutZeroCents } from '#/utils/withoutZeroCents';
import { SearchUtils } from '../search/SearchUtils';
import type { Entries } from './models/Entries';

export interface OfferBlock {
  readonly title: string;
  readonly description: string;
  readonly titleColor: string;
  /** Empty when there is nothing to browse. */
  readonly link: string;
}

/** What a line of the basket says of its offer. */
export function getPromotionContent(entry: Entries, showMissedOffer = false): OfferBlock | undefined {
  const message = entry.productPromoMsg;
  const firstOfBundle = entry.multiProductPromotion ? entry.entries[0] : undefined;

  if (entry.promotionApplied || firstOfBundle?.promotionApplied) {
    // A dash within a word, as in "Eid Al-Fitr", is part of the name.
    const offer = /you have saved/i.test(message)
      ? message.replace(/((?<=\s)-|-(?=\s|you have saved)).*/is, '')
      : message;
    const title = ConfigHelper.getAppliedOffer();
    return { title, description: withoutZeroCents(offer), titleColor: palette.jade, link: '' };
  }
  if (!showMissedOffer) return undefined;

  const missed = { title: ConfigHelper.getMissedOffer(), description: message };
  if (entry.potentialPromotion)
    return {
      ...missed,
      titleColor: palette.orange,
      link: entry.browseUrl || SearchUtils.searchPromotionUrl(entry.multiProductPromoTitle),
    };
  return firstOfBundle?.potentialPromotion ? { ...missed, titleColor: palette.jade, link: '' } : undefined;
}
