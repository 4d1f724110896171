import { EditorsNote } from '#/components/cms/EditorsNote';
import { OfferStripInfo } from '#/components/cms/OfferStripInfo';
import { ConfigHelper } from '#/config/ConfigHelper';
import { emptySlotPageTypes } from '#/events/emptySlotPageTypes';
import { useModel } from '#/features/modelSelector';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';
import type { SectionProps } from '../useProductPage';

/** Above the pictures: the shop's offer of the day and its editors' note. */
export function StripsSection({ page: { links } }: SectionProps) {
  const offer = useModel(RecommendationSelector.getMonetateOfferModelForHome);
  return (
    <>
      {offer && ConfigHelper.getMonetateConfig().isOfferStripEnabled && (
        <OfferStripInfo
          htmlInfo={ConfigHelper.isEnglishLanguage() ? offer.promo_msg_en : offer.promo_msg_ar}
          backgroundColorString={offer.promo_bg_color}
          linkInfo={offer.promo_navigation ? offer.promo_link : ''}
          onPress={links.followStrip}
        />
      )}
      {ConfigHelper.shouldShowEmptySlotPDPPage() && (
        <EditorsNote page={emptySlotPageTypes.PRODUCT} onLinkPress={links.followStrip} />
      )}
    </>
  );
}
