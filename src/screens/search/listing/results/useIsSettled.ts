import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';
import { SearchSelector } from '#/features/search/SearchSelector';
import { stackFacets } from '../stackFacets';
import { useStack } from '../useStack';

/** Milliseconds: products that move once are better than none. */
const patience = 1500;

/**
 * Whether the products may show. They wait a little for the answers that give the header its height and the tiles
 * their look, which would move them under the shopper's finger. Once shown, they stay.
 */
export function useIsSettled(stack: string, hasProducts: boolean): boolean {
  const isCounting = useStack(stack, SearchSelector.isRefining);
  const isOrderAwaited = useStack(stack, stackFacets.isOrderAwaited);
  const isLookKnown = useSelector(RecommendationSelector.isListingDecided);
  const isAllKnown = !isCounting && !isOrderAwaited && isLookKnown;

  const [wasSettled, setSettled] = useState(false);
  useEffect(() => {
    if (!hasProducts || isAllKnown) return setSettled(hasProducts);
    const timer = setTimeout(() => setSettled(true), patience);
    return () => clearTimeout(timer);
  }, [hasProducts, isAllKnown]);
  return hasProducts && (isAllKnown || wasSettled);
}
