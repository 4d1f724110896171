import { useCallback, useState } from 'react';
import { useIsInFront } from '#/components/hooks/useIsInFront';
import { useAddToBasketSheet } from '#/components/purchase/sheet/useAddToBasketSheet';
import type { SearchProduct } from '#/features/search/models/SearchProduct';
import { Toast } from './Toast';

/** What a tile's basket button opens, and the listing's own word that it worked. */
export function useListingBasket() {
  const [isAdded, setAdded] = useState(false);
  const isInFront = useIsInFront();
  const closeToast = () => setAdded(false);
  const { open, view } = useAddToBasketSheet({
    hasGroupedSizes: true,
    onShowToast: () => setAdded(true),
    onCloseToast: closeToast,
  });
  return {
    offer: useCallback(
      ({ id, reviewAvgRating: avgRating, queryId }: SearchProduct) => open(id, { avgRating, queryId }),
      [open],
    ),
    view: (
      <>
        {view}
        <Toast isVisible={isAdded && isInFront} onCloseToastModal={closeToast} />
      </>
    ),
  };
}
