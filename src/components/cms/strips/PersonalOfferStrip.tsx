import { ConfigHelper } from '#/config/ConfigHelper';
import type { MonetateOfferModel } from '#/features/recommendations/models/MonetateOfferModel';
import { OfferStripInfo } from './OfferStripInfo';

interface Props {
  offer?: MonetateOfferModel;
  /** Given the offer's link; the empty text when it leads nowhere. */
  onPress?: (link: string) => void;
}

/** The offer that the experience service has for this shopper, where the storefront shows such offers. */
export function PersonalOfferStrip({ offer, onPress }: Props) {
  const message = ConfigHelper.isEnglishLanguage() ? offer?.promo_msg_en : offer?.promo_msg_ar;
  if (!offer || !message || !ConfigHelper.getMonetateConfig().isOfferStripEnabled) return null;
  return (
    <OfferStripInfo
      htmlInfo={message}
      backgroundColorString={offer.promo_bg_color}
      linkInfo={offer.promo_navigation ? offer.promo_link : ''}
      onPress={onPress}
    />
  );
}
