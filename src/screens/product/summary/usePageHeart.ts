import { useStore } from 'react-redux';
import { useHeart } from '#/components/favourites/useHeart';
import type { WithSharedProduct } from '#/features/product/ownProductStore';
import { ProductSelector } from '#/features/product/ProductSelector';
import type { CMSProductRail } from '#/models/CMSProductRail';
import { productEvents } from '../tracking/productEvents';
import { useTrack } from '../tracking/useTrack';

/** Any heart on the page. Its events name the page's product, also on another product's tile. */
export function usePageHeart(productId: string, product: CMSProductRail) {
  const store = useStore<WithSharedProduct>();
  const track = useTrack();
  return useHeart(productId, product, () =>
    track(productEvents.heartPressed(ProductSelector.getProductData(store.getState())?.productCode ?? '')),
  );
}
