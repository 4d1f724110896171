import { EditorsNote } from '#/components/cms/strips/EditorsNote';
import { PersonalOfferStrip } from '#/components/cms/strips/PersonalOfferStrip';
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
      <PersonalOfferStrip offer={offer} onPress={links.followStrip} />
      {ConfigHelper.shouldShowEmptySlotPDPPage() && (
        <EditorsNote page={emptySlotPageTypes.PRODUCT} onLinkPress={links.followStrip} />
      )}
    </>
  );
}
