/*
 * Finds the bundle for the product page in steps: the first promotion's type decides whether the
 * feature is asked for, a grant releases the title, the title starts the search, and bundleOf
 * makes the bundle from the results. Until one of these steps delivers, the result is undefined.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';
import { useLoaded } from '#/components/hooks/useLoaded';
import { useFeatureCheck } from '#/components/recommendations/useFeatureCheck';
import { Pages } from '#/features/recommendations/Pages';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import { AlgoliaService } from '#/features/search/AlgoliaService';
import type { SearchProduct } from '#/features/search/models/SearchProduct';
import { SearchUtils } from '#/features/search/SearchUtils';
import { NavigationUtils } from '#/links/NavigationUtils';
import type { ProductDetail } from '#/models/ProductDetail';
import { logger } from '#/utils/logger';
import { bundleOf } from './bundleOf';

/**
 * A failed search is logged and gives an empty list, which bundleOf turns into no bundle, so the
 * page goes on without the section.
 */
async function findProducts(title: string): Promise<readonly SearchProduct[]> {
  try {
    const criteria = NavigationUtils.getSearchParameters(SearchUtils.searchPromotionUrl(title));
    return (await AlgoliaService.getBundleSearchResults(criteria)).products;
  } catch (error) {
    logger.error('Failed to fetch Bundle Discounts', error);
    return [];
  }
}

/**
 * The bundle that the page's product opened with, in the colour on show, for the shoppers of an experiment. It takes
 * the promotion's place.
 */
export function useBundle(variant: ProductDetail, updateBrowsePromotion: (isShown: boolean) => void) {
  // useState keeps the variant of the first render, so another colour neither changes the
  // promotion nor starts a new search.
  const [{ potentialPromotions }] = useState(variant);
  const promotion = potentialPromotions?.[0];
  const isGranted = useFeatureCheck(
    RecommendationActions.getABTestBundleDiscountRequest,
    promotion?.promotionType.toUpperCase() === 'BUNDLE' ? Pages.PDP : undefined,
  );
  // Without a grant there is no title, and the loader below returns an empty list without a
  // request.
  const title = isGranted ? promotion?.title : undefined;
  useEffect(() => {
    if (isGranted) updateBrowsePromotion(false);
  }, [isGranted, updateBrowsePromotion]);
  // useCallback gives the loader a new identity only when the title changes; an inline function
  // would be new at each render.
  const products = useLoaded(useCallback(async () => (title ? findProducts(title) : []), [title])).value;
  // A new colour only reorders the products already loaded, and the bundle keeps its identity
  // between other renders.
  return useMemo(() => bundleOf(products ?? [], variant.code), [products, variant.code]);
}
