import { memo } from 'react';
import { EditorsNote } from '#/components/cms/strips/EditorsNote';
import { PersonalOfferStrip } from '#/components/cms/strips/PersonalOfferStrip';
import { ConfigHelper } from '#/config/ConfigHelper';
import { emptySlotPageTypes } from '#/events/emptySlotPageTypes';
import { useModel } from '#/features/modelSelector';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';
import type { ListingParams } from '#/links/ListingParams';
import { NavigationUtils } from '#/links/NavigationUtils';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';

/** The shopper's offer and the editors' note, between header and products. */
export const ListingStrips = memo(function ListingStrips() {
  const navigation = useAppNavigation();
  const offer = useModel(RecommendationSelector.getMonetateOfferModelForHome);

  function follow(url: string): void {
    if (NavigationUtils.isProductSearchUrl(url)) {
      // Without this listing's stack name: after a category pick, that would win over the link's criteria.
      const params: ListingParams = { searchCriteria: NavigationUtils.getSearchParameters(url) };
      navigation.replace(routeInStack(navigation.stackId, RouteNames.productSearch), params);
    } else NavigationUtils.onDeepLinkPress(url, 'ACTIVE', navigation);
  }

  return (
    <>
      <PersonalOfferStrip offer={offer} onPress={follow} />
      {ConfigHelper.shouldShowEmptySlotPLPPage() && (
        <EditorsNote page={emptySlotPageTypes.CATEGORY} onLinkPress={follow} />
      )}
    </>
  );
});
