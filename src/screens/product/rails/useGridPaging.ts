import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import type { ProductRecommendations } from '#/models/ProductRecommendations';

const pageSize = 10;

/** Shows a rail ten products at a time, and tells the engine of each ten that come into view. */
export function useGridPaging(rail: ProductRecommendations) {
  const dispatch = useDispatch();
  const [count, setCount] = useState(pageSize);
  const report = useEffectEvent((startRange: number) =>
    dispatch(
      RecommendationActions.sendEndcapImpressionEvent({
        productRecommendations: rail,
        products: rail.products.slice(startRange, startRange + pageSize),
        startRange,
        endRange: startRange + pageSize - 1,
      }),
    ),
  );
  const hasProducts = rail.products.length > 0;
  useEffect(() => {
    if (hasProducts) report(count - pageSize);
  }, [count, hasProducts]);

  return {
    products: rail.products.slice(0, count),
    hasMore: count < rail.products.length,
    showMore: () => setCount(count + pageSize),
  };
}
