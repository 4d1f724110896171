import { userCall } from '#/api/commerceCall';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { logger } from '#/utils/logger';
import { every, run, tell, type Work, wait, waitForShopper } from '../workflow';
import { HomeActions as A } from './HomeActions';
import { HomeRepository } from './HomeRepository';
import { ProductsToReview } from './models/ProductsToReview';

/** With nothing left to rate, the next order's rating sheet may open by itself again. */
function* fetchProducts(callback?: (products: ProductsToReview) => void): Work {
  try {
    const request = yield* wait(userCall({ fields: 'FULL' }));
    const shownFor = yield* wait(LocalStorage.get<number>(LocalStorageKeys.REVIEW_MODAL_SHOWN));
    yield* run([A.updateReviewModalVisibility(shownFor ?? null)]);
    const products = yield* waitForShopper(HomeRepository.getProductsForReviews(request));
    if (products?.productToReview.length)
      yield* run([A.fetchProductsToReviewSuccess(products), tell(callback, products)]);
    else {
      yield* run([A.fetchProductsToReviewSuccess(new ProductsToReview())]);
      yield* wait(LocalStorage.remove(LocalStorageKeys.REVIEW_MODAL_SHOWN));
    }
  } catch (error) {
    logger.error('Failed to fetch products to review', error);
  }
}

/** The products of the last order that the shopper is asked to rate. */
export const reviewWorkflow = [
  every(A.fetchProductsToReview, (asked) => fetchProducts(asked?.callback)),
  every(A.saveProductReviews, function* (ratings) {
    if (!ratings) return;
    const { callback, ...data } = ratings;
    try {
      yield* waitForShopper(
        HomeRepository.saveProductReviews({ ...(yield* wait(userCall({ fields: 'FULL' }))), data }),
      );
    } catch (error) {
      logger.error('Failed to save products reviews;', error);
      return;
    }
    yield* fetchProducts();
    yield* run([tell(callback)]);
  }),
];
