import { CommonActions } from '#/events/CommonActions';
import type { Action } from '../actionCreators';
import { HomeActions as A } from './HomeActions';
import { homeReducer } from './HomeReducer';
import { type HomeState, initialHomeState as initial } from './HomeState';
import { ProductsToReview, ReviewProduct } from './models/ProductsToReview';

const after = (...actions: readonly Action[]): HomeState =>
  actions.reduce<HomeState>((state, action) => homeReducer(state, action), initial);

test('a sign-out clears everything but what is still on its way', () => {
  const state = after(
    A.setDepartmentId('women'),
    CommonActions.reInitializeApp(true),
    A.getNavigationNodeSuccess({ navNodes: [] }),
    A.getCMSPageFailure('no'),
    A.updateReviewBannerVisibility(true),
    A.getOffers(),
    CommonActions.resetUserState(),
  );
  expect(state).toEqual({ ...initial, loaders: { homeCMS: true, offers: true, navigationNode: false } });
});

test('an answer after a failure clears the error too', () => {
  const state = after(A.getOffersError('no'), A.getOffersSuccess({ slots: [] }));
  expect(state).toMatchObject({ offers: { slots: [] }, error: { offers: '' }, loaders: { offers: false } });
});

test('a rated product leaves the list once, and earlier lists stay as they were', () => {
  const productToReview = ['a', 'b', 'a'].map((productCode) => new ReviewProduct({ productCode }));
  const storedOrderCreationDate = '2026-01-01T00:00:00Z';
  const products = new ProductsToReview({ productToReview, storedOrderCreationDate });
  const { reviews } = after(A.fetchProductsToReviewSuccess(products), A.updateProductReviews('a'));
  expect(reviews.reviewData?.productToReview).toEqual(productToReview.slice(1));
  expect(reviews.reviewData?.orderCreationDate).toBe(Date.UTC(2026, 0));
  expect(products.productToReview).toHaveLength(3);
  expect(after(A.updateProductReviews('a')).reviews.reviewData?.productToReview).toEqual([]);
});
