import { useCallback, useEffect, useState } from 'react';
import { useLoaded } from '#/components/hooks/useLoaded';
import { useFeatureCheck } from '#/components/recommendations/useFeatureCheck';
import { Pages } from '#/features/recommendations/Pages';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import { AlgoliaService } from '#/features/search/AlgoliaService';
import { SearchUtils } from '#/features/search/SearchUtils';
import { NavigationUtils } from '#/links/NavigationUtils';
import type { ProductDetail } from '#/models/ProductDetail';
import { logger } from '#/utils/logger';
import type { Bundle } from './bundleOf';
import { bundleOf } from './bundleOf';

async function loadBundle(title: string, ownCode: string): Promise<Bundle | undefined> {
  try {
    const criteria = NavigationUtils.getSearchParameters(SearchUtils.searchPromotionUrl(title));
    return bundleOf((await AlgoliaService.getBundleSearchResults(criteria)).products, ownCode);
  } catch (error) {
    logger.error('Failed to fetch Bundle Discounts', error);
    return undefined;
  }
}

/** The bundle that the page's product opened with, for the shoppers of an experiment. It takes the promotion's place. */
export function useBundle(variant: ProductDetail, updateBrowsePromotion: (isShown: boolean) => void) {
  const [{ code, potentialPromotions }] = useState(variant);
  const promotion = potentialPromotions?.[0];
  const isGranted = useFeatureCheck(
    RecommendationActions.getABTestBundleDiscountRequest,
    promotion?.promotionType.toUpperCase() === 'BUNDLE' ? Pages.PDP : undefined,
  );
  const title = isGranted ? promotion?.title : undefined;
  useEffect(() => {
    if (isGranted) updateBrowsePromotion(false);
  }, [isGranted, updateBrowsePromotion]);
  return useLoaded(useCallback(async () => (title ? loadBundle(title, code) : undefined), [title, code]))
    .value;
}
