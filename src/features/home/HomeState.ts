import type { JsonRecord } from '#/utils/ObjectMapper';
import type { EmptyMessagingPage } from './models/EmptyMessagingPage';
import type { ProductsToReview } from './models/ProductsToReview';

/** When the order was placed for which the rating sheet last opened; true once it has opened in this run. */
export type ReviewModalShown = number | true | null;

/** What the shop's editors fill: pages and trees are JSON records. */
export interface HomeState {
  readonly homeCMS: JsonRecord | null;
  /** The code of the department that the home screen shows. */
  readonly departmentId: string;
  readonly offers: JsonRecord | null;
  readonly navigationNode: JsonRecord | null;
  readonly emptySlotMessages: { readonly page: EmptyMessagingPage | null };
  /** The app starts anew because a sibling app changed the sign-in. */
  readonly reInitialingApp: boolean;
  readonly reviews: {
    readonly reviewData: ProductsToReview | null;
    readonly reviewsDataReceived: boolean;
    readonly isReviewBannerHidden: boolean;
    readonly isReviewModalShown: ReviewModalShown;
  };
  readonly loaders: {
    readonly homeCMS: boolean;
    readonly offers: boolean;
    readonly navigationNode: boolean;
  };
  readonly error: { readonly homeCMS: string; readonly offers: string; readonly navigationNode: string };
}

export const initialHomeState: HomeState = {
  homeCMS: null,
  departmentId: '',
  offers: null,
  navigationNode: null,
  emptySlotMessages: { page: null },
  reInitialingApp: false,
  reviews: {
    reviewData: null,
    reviewsDataReceived: false,
    isReviewBannerHidden: false,
    isReviewModalShown: null,
  },
  // A home page that nobody has asked for yet shows as loading, not as empty.
  loaders: { homeCMS: true, offers: false, navigationNode: true },
  error: { homeCMS: '', offers: '', navigationNode: '' },
};
