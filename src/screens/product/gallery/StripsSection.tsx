import { EmptySlot } from '#/components/cms/EmptySlot';
import { OfferStripInfo } from '#/components/cms/OfferStripInfo';
import { ConfigHelper } from '#/config/ConfigHelper';
import { emptySlotPageTypes } from '#/events/emptySlotPageTypes';
import { HomeSelector } from '#/features/home/HomeSelector';
import { useModel } from '#/features/modelSelector';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';
import type { SectionProps } from '../useProductPage';

/** Above the pictures: the shop's offer of the day and its editors' note. */
export function StripsSection({ page: { links } }: SectionProps) {
  const offer = useModel(RecommendationSelector.getMonetateOfferModelForHome);
  const note = useModel(HomeSelector.emptySlotMessages, emptySlotPageTypes.PRODUCT);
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
      {!!note?.linkName && ConfigHelper.shouldShowEmptySlotPDPPage() && (
        <EmptySlot
          stripContent={note.text}
          fontColor={note.color}
          backgroundColorString={note.backgroundColor}
          linkInfo={note.linkName}
          linkColor={note.linkColor}
          linkUrl={note.linkUrl}
          onLinkPress={links.followStrip}
        />
      )}
    </>
  );
}
