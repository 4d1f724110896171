import { CommonActionTypes } from '#/events/CommonActions';
import { slice } from '../slice';
import { HomeActions as A } from './HomeActions';
import { type HomeState, initialHomeState } from './HomeState';
import { ProductsToReview } from './models/ProductsToReview';

const { clears, stores, on, operation, reducer } = slice(initialHomeState);

const withReviews = (state: HomeState, reviews: Partial<HomeState['reviews']>): HomeState => ({
  ...state,
  reviews: { ...state.reviews, ...reviews },
});

export const homeReducer = reducer([
  operation(
    'homeCMS',
    A.getCMSPageData,
    A.getCMSPageSuccess,
    A.getCMSPageFailure,
    clears('homeCMS'),
    stores('homeCMS'),
  ),
  operation('offers', A.getOffers, A.getOffersSuccess, A.getOffersError, clears('offers'), stores('offers')),
  operation(
    'navigationNode',
    A.getNavigationNode,
    A.getNavigationNodeSuccess,
    A.getNavigationNodeFailure,
    clears('navigationNode'),
    stores('navigationNode'),
  ),
  on(A.setDepartmentId, stores('departmentId')),
  on(A.saveEmptyMessages, (state, page) => ({ ...state, emptySlotMessages: { page } })),

  on(A.fetchProductsToReviewSuccess, (state, reviewData) =>
    withReviews(state, { reviewData, reviewsDataReceived: true }),
  ),
  on(A.updateProductReviews, (state, productCode = '') =>
    withReviews(state, {
      reviewData: (state.reviews.reviewData ?? new ProductsToReview()).without(productCode),
    }),
  ),
  on(A.updateReviewBannerVisibility, (state, isReviewBannerHidden) =>
    withReviews(state, { isReviewBannerHidden }),
  ),
  on(A.updateReviewModalVisibility, (state, isReviewModalShown) =>
    withReviews(state, { isReviewModalShown: isReviewModalShown ?? null }),
  ),

  on(CommonActionTypes.RE_INITIALIZE_APP, (state, isRunning) => ({
    ...state,
    reInitialingApp: isRunning === true,
  })),
  on(CommonActionTypes.RESET_USER_STATE, ({ loaders }) => ({
    ...initialHomeState,
    loaders: { ...loaders, homeCMS: true },
  })),
]);
