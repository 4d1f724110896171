import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { ProductSelector } from '#/features/product/ProductSelector';
import { ProductService } from '#/features/product/ProductService';
import { ProductUtils } from '#/features/product/ProductUtils';
import type { CMSProductRail } from '#/models/CMSProductRail';
import { logger } from '#/utils/logger';

/** What else the shopper has looked at, asked anew whenever the page loads. A failure leaves the list. */
export function useRecentlyViewed(baseProduct: string): readonly CMSProductRail[] {
  const opening = useSelector(ProductSelector.getOpening);
  const [products, setProducts] = useState<readonly CMSProductRail[]>([]);
  useEffect(() => {
    if (!opening) return;
    let isWanted = true;
    ProductService.getRecentlyViewedProducts().then(
      (viewed) =>
        isWanted && setProducts(ProductUtils.setRecentlyViewedProducts(baseProduct, viewed.products)),
      (error) => logger.warn('Failed to fetch the recently viewed products', error),
    );
    return () => {
      isWanted = false;
    };
  }, [opening, baseProduct]);
  return products;
}
