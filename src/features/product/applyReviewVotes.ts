import type { ProductDetail } from '#/models/ProductDetail';
import type { ProductState } from './ProductState';

/** Marks the product's reviews with the shopper's votes. Votes that the backend has counted are not counted again. */
export function applyReviewVotes(
  product: ProductDetail,
  { useful, notUseful }: ProductState['reviews'],
  isCounted = true,
): ProductDetail {
  for (const review of product.reviews) {
    if (useful.includes(review.id)) review.updateUsefulness(true, isCounted);
    if (notUseful.includes(review.id)) review.updateUsefulness(false, isCounted);
  }
  return product;
}
