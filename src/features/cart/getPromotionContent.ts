import { ConfigHelper } from '#/config/ConfigHelper';
import { palette } from '#/theme/palette';
import { withoutZeroCents } from '#/utils/withoutZeroCents';
import type { Entries } from './models/Entries';

export interface OfferBlock {
  readonly title: string;
  readonly description: string;
  readonly titleColor: string;
  /** Empty when there is nothing to browse. */
  readonly link: string;
}

/** The three signs that would end or change the title within a query are escaped too. */
const searchLink = (title: string) =>
  `/search?q=allPromotions.${ConfigHelper.getLanguage().toLowerCase()}:${encodeURI(title).replace(/[&#+]/g, encodeURIComponent)}`;

/** What a line of the basket says of its offer. */
export function getPromotionContent(entry: Entries, showMissedOffer = false): OfferBlock | undefined {
  const message = entry.productPromoMsg;
  const firstOfBundle = entry.multiProductPromotion ? entry.entries[0] : undefined;

  if (entry.promotionApplied || firstOfBundle?.promotionApplied) {
    const offer = /you have saved/i.test(message) ? message.replace(/-.*/s, '') : message;
    const title = ConfigHelper.getAppliedOffer();
    return { title, description: withoutZeroCents(offer), titleColor: palette.jade, link: '' };
  }
  if (!showMissedOffer) return undefined;

  const missed = { title: ConfigHelper.getMissedOffer(), description: message };
  if (entry.potentialPromotion)
    return {
      ...missed,
      titleColor: palette.orange,
      link: entry.browseUrl || searchLink(entry.multiProductPromoTitle),
    };
  return firstOfBundle?.potentialPromotion ? { ...missed, titleColor: palette.jade, link: '' } : undefined;
}
