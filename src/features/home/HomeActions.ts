import type { JsonRecord } from '#/utils/ObjectMapper';
import { bare, withError, withModel, withPayload } from '../actionCreators';
import { HomeActionTypes } from './HomeActionTypes';
import type { ReviewModalShown } from './HomeState';
import type { CMSPage } from './models/CMSPage';
import type { EmptyMessagingPage } from './models/EmptyMessagingPage';
import type { ProductsToReview } from './models/ProductsToReview';

const { HOME, NAVIGATION } = HomeActionTypes;

interface PageRequest {
  /** The page's name without the site, such as "Homepage". */
  readonly pageId: string;
}
interface ProductsRequest {
  /** Called when there are products to rate. */
  readonly callback?: (products: ProductsToReview) => void;
}
interface ProductRating {
  readonly productCode: string;
  /** The rating is the number of stars as text. */
  readonly review: { readonly rating: string; readonly headline: string; readonly comment: string };
}
interface Ratings {
  readonly productToReview: readonly ProductRating[];
  readonly callback?: () => void;
}

export const HomeActions = {
  getCMSPageData: withPayload<PageRequest | undefined>(HOME.FETCH_CMS_PAGE),
  getCMSPageSuccess: withModel<CMSPage>(HOME.FETCH_CMS_PAGE_SUCCESS),
  getCMSPageFailure: withError(HOME.FETCH_CMS_PAGE_FAILURE),
  getOffers: bare(HOME.FETCH_OFFERS_PAGE),
  getOffersSuccess: withPayload<JsonRecord>(HOME.FETCH_OFFERS_PAGE_SUCCESS),
  getOffersError: withError(HOME.FETCH_OFFERS_PAGE_FAILURE),
  getNavigationNode: withPayload<PageRequest | undefined>(NAVIGATION.FETCH_NAVIGATION),
  getNavigationNodeSuccess: withPayload<JsonRecord>(NAVIGATION.FETCH_NAVIGATION_SUCCESS),
  getNavigationNodeFailure: withError(NAVIGATION.FETCH_NAVIGATION_FAILURE),

  getTraceId: bare(HOME.FETCH_TRACE_ID),
  getEmptyMessages: bare(HOME.FETCH_EMPTY_MESSAGES),
  saveEmptyMessages: withPayload<EmptyMessagingPage>(HOME.FETCH_EMPTY_MESSAGES_SUCCESS),
  fetchRecommendations: bare(HOME.FETCH_RECOMMENDATION),
  setDepartmentId: withPayload<string>(HOME.SAVE_DEPARTMENT_ID),

  fetchProductsToReview: withPayload<ProductsRequest | undefined>(HOME.FETCH_PRODUCTS_TO_REVIEW),
  fetchProductsToReviewSuccess: withPayload<ProductsToReview>(HOME.FETCH_PRODUCTS_TO_REVIEW_SUCCESS),
  saveProductReviews: withPayload<Ratings | undefined>(HOME.SAVE_PRODUCT_REVIEWS),
  updateProductReviews: withPayload<string | undefined>(HOME.UPDATE_PRODUCT_REVIEWS),
  updateReviewBannerVisibility: withPayload<boolean>(HOME.UPDATE_REVIEW_BANNER_VISIBILTY),
  updateReviewModalVisibility: withPayload<ReviewModalShown>(HOME.UPDATE_REVIEW_MODAL_VISIBILTY),
};
