/*
 * Describes the slice of the store that holds rails, experiment results and page experiences, and
 * gives its starting value. Some fields keep a model's plain JSON record and others the model
 * instance, and the selectors depend on which it is. Everything is readonly, so a change means
 * replacing the objects on the path to it.
 */
import type { ProductRecommendations } from '#/models/ProductRecommendations';
import type { JsonRecord } from '#/utils/ObjectMapper';
import type { AddressPageMonetateExperienceDetails } from './models/AddressPageMonetateExperienceDetails';
import type { CartPageMonetateExperienceDetails } from './models/CartPageMonetateExperienceDetails';
import type { MonetateAppAction } from './models/MonetateAppAction';
import type { SocialProof } from './models/SocialProof';

/**
 * The type does not say which model the record belongs to. The selector that reads the field names
 * it, for example `MonetateOfferModel` for `offerStrip`.
 */
type Stored = JsonRecord | null;

/**
 * The wrapper is there from the start, so a selector can read `pageExperience` without a check;
 * only the inner value can be null.
 */
interface Experience<T> {
  readonly pageExperience: T | null;
}
/**
 * Has no null state: as it starts at false, "not asked yet" and "switched off" look the same.
 */
interface Switch {
  readonly visible: boolean;
}

/** What personalisation has found for this shopper; null where it has found nothing, or not yet. */
export interface RecommendationState {
  readonly customersViewed: { readonly pdp: Stored; readonly preBasket: Stored; readonly basket: Stored };
  /**
   * Holds the model itself, unlike the other rails, so its selector returns it as it is.
   */
  readonly viewSimilarProducts: { readonly pdp: ProductRecommendations | null };
  readonly youMayAlsoLike: {
    readonly basket: Stored;
    readonly home: Stored;
    readonly pdp: Stored;
    readonly preBasket: Stored;
    readonly thankYou: Stored;
  };
  readonly abTesting: {
    readonly showFiltersInPLP: MonetateAppAction | null;
    readonly offerStrip: Stored;
    readonly socialProofingData: SocialProof | null;
    readonly reRankPLPAlgolia: Stored;
    readonly showNewFilterJson: Stored;
    readonly newPLP: Stored;
    /** The engine has been asked how listings look, and has answered or failed. */
    readonly isListingDecided: boolean;
    readonly recommendationCart: null;
    readonly hybridPDPComponent: MonetateAppAction | null;
    readonly modularPDPComponent: MonetateAppAction | null;
    readonly htmlData: string | null;
    readonly ratingsOnPLP: boolean;
    /**
     * The selector reads only the first entry, which is undefined while the list is empty.
     */
    readonly searchDropDown: readonly MonetateAppAction[];
    readonly wishlistInCart: MonetateAppAction | null;
    /** False until it has been asked for. */
    readonly prebasketCalculationFlag: MonetateAppAction | null | false;
  };
  /** A rail's product that is about to be added to the basket, and the variant chosen of it. */
  readonly selectedProduct: { readonly product: Stored; readonly selectedItem: Stored };
  /**
   * Kept as a record and read with `selectModel`, whereas the address and basket experiences below
   * are models and read with `selectCopy`.
   */
  readonly paymentPageExperience: Experience<JsonRecord>;
  readonly addressPageExperience: Experience<AddressPageMonetateExperienceDetails>;
  readonly cartPageExperience: Experience<CartPageMonetateExperienceDetails>;
  /** How pick-up points are shown. */
  readonly shippingPageExperience: Experience<JsonRecord>;
  readonly otpSigninCheckoutFlowValue: Switch;
  readonly otpSignupCheckoutFlowValue: Switch;
  readonly veloraPopupCreate: Switch;
  readonly bestSellerPlp: { readonly enable: boolean };
}

/**
 * Each branch is spelt out because the selectors read two levels deep: `customersViewed.pdp` would
 * throw if `customersViewed` were missing. The type annotation makes the compiler demand a
 * starting value for a required field that is added to the interface.
 */
export const initialRecommendationState: RecommendationState = {
  customersViewed: { pdp: null, preBasket: null, basket: null },
  viewSimilarProducts: { pdp: null },
  youMayAlsoLike: { basket: null, home: null, pdp: null, preBasket: null, thankYou: null },
  abTesting: {
    showFiltersInPLP: null,
    offerStrip: null,
    socialProofingData: null,
    reRankPLPAlgolia: null,
    showNewFilterJson: null,
    newPLP: null,
    isListingDecided: false,
    recommendationCart: null,
    hybridPDPComponent: null,
    modularPDPComponent: null,
    htmlData: null,
    ratingsOnPLP: false,
    searchDropDown: [],
    wishlistInCart: null,
    prebasketCalculationFlag: false,
  },
  selectedProduct: { product: null, selectedItem: null },
  paymentPageExperience: { pageExperience: null },
  addressPageExperience: { pageExperience: null },
  cartPageExperience: { pageExperience: null },
  shippingPageExperience: { pageExperience: null },
  otpSigninCheckoutFlowValue: { visible: false },
  otpSignupCheckoutFlowValue: { visible: false },
  veloraPopupCreate: { visible: false },
  bestSellerPlp: { enable: false },
};
