import type { CMSProductRail } from '#/models/CMSProductRail';
import type { ProductDetail } from '#/models/ProductDetail';
import { ProductRecommendations } from '#/models/ProductRecommendations';
import type { Variant } from '#/models/Variant';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { bare, prepared, withModel, withPayload } from '../actionCreators';
import type { Entries } from '../cart/models/Entries';
import type { Callback } from '../Outcome';
import type { Order } from '../order/models/Order';
import type { AddressPageMonetateExperienceDetails } from './models/AddressPageMonetateExperienceDetails';
import type { CartPageMonetateExperienceDetails } from './models/CartPageMonetateExperienceDetails';
import type { MonetateAlgoliaPLPInfo } from './models/MonetateAlgoliaPLPInfo';
import type { MonetateAppAction } from './models/MonetateAppAction';
import type { MonetateFodelModel } from './models/MonetateFodelModel';
import type { MonetateJson } from './models/MonetateJson';
import type { MonetateOfferModel } from './models/MonetateOfferModel';
import type { PaymentPageMonetateExperinceDetails } from './models/PaymentPageMonetateExperinceDetails';
import type { SocialProof } from './models/SocialProof';
import { ExperienceActionTypes, RecommendationActionTypes } from './RecommendationActionTypes';

const T = RecommendationActionTypes.RECOMMENDATIONS;
const { EXPERIENCE } = ExperienceActionTypes;
const { serialize } = ObjectMapper;

/** Asks which variants of a page this shopper is to see. */
export interface DecisionRequest {
  readonly pageType: string;
  readonly product?: ProductDetail;
  readonly customVariables?: readonly { readonly variable: string; readonly value: string }[];
}
/** Is called when the shopper is to see the feature, and only then. */
export interface FeatureRequest {
  readonly abTestData: DecisionRequest;
  readonly callback: () => void;
}
export interface SlotDecision {
  readonly isVariant: boolean;
  readonly action: MonetateAppAction | null;
}
export interface SlotsRequest {
  readonly abTestData: DecisionRequest;
  readonly slotNode: readonly string[];
  /** Is told of every slot that was asked for, by its name. */
  readonly callback: (decisions: Readonly<Record<string, SlotDecision>>) => void;
}
interface RailEvent {
  readonly productRecommendations: ProductRecommendations;
}
export interface RailImpression extends RailEvent {
  readonly products: readonly CMSProductRail[];
  readonly startRange: number;
  readonly endRange: number;
}
export interface RailClick extends RailEvent {
  readonly product: CMSProductRail;
  readonly slotIndex: number;
}

const withRail = (type: string) =>
  prepared(type, (rail: ProductRecommendations | null) =>
    rail instanceof ProductRecommendations ? serialize(rail) : null,
  );
const withFound = <M extends object>(type: string) =>
  prepared(type, (found: M | null) => (found ? serialize(found) : null));
/** Without a product the rail is only cleared. */
const withProduct = withPayload<ProductDetail | undefined>;
const withAppAction = withPayload<MonetateAppAction | null>;

export const RecommendationActions = {
  // Rails
  getCustomersViewedProductsForPDP: withProduct(T.CUSTOMERS_VIEWED_PDP_FETCH),
  getCustomersViewedProductsForPDPDone: withRail(T.CUSTOMERS_VIEWED_PDP_DONE),
  getCustomersViewedProductsForPrebasket: withProduct(T.CUSTOMERS_VIEWED_PREBASKET_FETCH),
  getCustomersViewedProductsForPrebasketDone: withRail(T.CUSTOMERS_VIEWED_PREBASKET_DONE),
  getYouMayAlsoLikeProductsForBasket: withPayload<readonly Entries[]>(T.YOU_MAY_ALSO_LIKE_BASKET_FETCH),
  getYouMayAlsoLikeProductsForBasketDone: withRail(T.YOU_MAY_ALSO_LIKE_BASKET_DONE),
  getYouMayAlsoLikeProductsForHome: prepared(
    T.YOU_MAY_ALSO_LIKE_HOME_FETCH,
    (products: readonly CMSProductRail[] = []) => products,
  ),
  getYouMayAlsoLikeProductsForHomeDone: withRail(T.YOU_MAY_ALSO_LIKE_HOME_DONE),
  getYouMayAlsoLikeProductsForPDP: withProduct(T.YOU_MAY_ALSO_LIKE_PDP_FETCH),
  getYouMayAlsoLikeProductsForPDPDone: withRail(T.YOU_MAY_ALSO_LIKE_PDP_DONE),
  getYouMayAlsoLikeProductsForPrebasket: withProduct(T.YOU_MAY_ALSO_LIKE_PREBASKET_FETCH),
  getYouMayAlsoLikeProductsForPrebasketDone: withRail(T.YOU_MAY_ALSO_LIKE_PREBASKET_DONE),
  getYouMayAlsoLikeProductsForThankYou: withPayload<Order>(T.YOU_MAY_ALSO_LIKE_THANKYOU_FETCH),
  getYouMayAlsoLikeProductsForThankYouDone: withRail(T.YOU_MAY_ALSO_LIKE_THANKYOU_DONE),
  getViewSimilarProductsFetch: withProduct(T.VIEW_SIMILAR_PRODUCTS_PDP_FETCH),
  viewSimilarProductsResolved: withPayload<ProductRecommendations | null>(
    T.VIEW_SIMILAR_PRODUCTS_PDP_RESOLVED,
  ),
  /** All that the product page shows of them. */
  fetchRecommendationsForPDP: withProduct(T.FETCH_RECOMMENDATIONS_FOR_PDP),
  getSocialProofingDataDone: withPayload<SocialProof | null>(
    T.RECOMMENDATIONS_SOCIAL_PROOFING_DATA_FOR_PDP_DONE,
  ),

  // Experiments
  showFiltersInPLP: withPayload<DecisionRequest>(T.RECOMMENDATIONS_SHOW_FILTERS_IN_PLP),
  showFiltersInPLPDone: withAppAction(T.RECOMMENDATIONS_SHOW_FILTERS_IN_PLP_DONE),
  fetchPrebasketCalculationFlag: withPayload<DecisionRequest>(T.PREBASKET_CALCULATION),
  fetchPrebasketCalculationFlagDone: withAppAction(T.PREBASKET_CALCULATION_DONE),
  getHybridPDPABTestingData: withPayload<DecisionRequest>(
    T.RECOMMENDATIONS_DISPLAY_HYBRID_PDP_COMPONENT_FOR_PDP,
  ),
  getHybridPDPABTestingDataSuccess: withAppAction(
    T.RECOMMENDATIONS_DISPLAY_HYBRID_PDP_COMPONENT_FOR_PDP_DONE,
  ),
  getDynamicSuggestionsPDPABTestingData: withPayload<FeatureRequest>(
    T.RECOMMENDATIONS_DISPLAY_DYNAMIC_SUGGESTIONS_FOR_PDP,
  ),
  getABTestBundleDiscountRequest: withPayload<FeatureRequest>(T.ABTEST_DISCOUNT_BUNDLES_REQUEST),
  fetchABTestDataFromMonetate: withPayload<SlotsRequest>(T.FETCH_AB_TEST_DATA_FROM_MONETATE),
  getSearchRecommondation: bare(T.SEARCH_RECOMMENDATIONS_FETCH),
  getABTestSearchShowNewFilter: withFound<MonetateJson>(T.AB_TEST_SEARCH_SHOW_NEW_FILTER_DONE),
  getABTestSearchPageNewPlpDone: withFound<MonetateJson>(T.AB_TEST_SEARCH_NEW_PLP_DONE),
  setABTestRatingsonPLP: withPayload<boolean>(T.AB_TEST_SET_RATINGS_ON_PLP),
  setBestSellerMonetateEnabled: withPayload<boolean>(T.BEST_SELLER_ENABLED_PLP),
  setSearchDropDownVariant: withPayload<readonly MonetateAppAction[] | null>(T.SET_SEARCH_DROPDOWN_VARAINT),
  getABTestOfferStripDone: withFound<MonetateOfferModel>(T.AB_TEST_OFFER_STRIP_DONE),
  getABTestReRankPLPAlgoliaInfoDone: withFound<MonetateAlgoliaPLPInfo>(
    T.AB_TEST_RE_RANK_PLP_ALGOLIA_INFO_DONE,
  ),
  getHTMLDataDone: withPayload<string | null>(T.AB_TEST_HTML_DATA),
  abTestForWishlistInCartResolved: withAppAction(T.AB_TEST_WISHLIST_IN_CART_RESOLVED),

  // Pages
  getCartCallToAction: bare(T.CART_PAGE_CTA_FETCH),
  getCartPageCtaDone: withPayload<CartPageMonetateExperienceDetails | null>(T.CART_PAGE_CTA_DONE),
  getMonetateExperienceForAddressForm: withPayload<{
    readonly screenName: string;
    readonly onCallback?: Callback;
  }>(T.ADDRESS_FORM_EXPERIENCE_FETCH),
  getMonetateExperienceForAddressFormDone: withPayload<AddressPageMonetateExperienceDetails>(
    T.ADDRESS_FORM_EXPERIENCE_DONE,
  ),
  getExperienceForShippingPage: withPayload<{
    readonly pageName: string;
    /** Is told the slot of the chosen layout, or why there is none. */
    readonly onCallback?: (text: string) => void;
  }>(T.SHIPPING_PAGE_EXPERIENCE_FETCH),
  getExperienceForShippingPageDone: withFound<MonetateFodelModel>(T.SHIPPING_PAGE_EXPERIENCE_DONE),
  getExperienceForPaymentPage: withPayload<{ readonly pageName: string }>(
    EXPERIENCE.PAYMENT_PAGE_EXPERIENCE_FETCH,
  ),
  getExperienceForPaymentPageDone: withFound<PaymentPageMonetateExperinceDetails>(
    EXPERIENCE.PAYMENT_PAGE_EXPERIENCE_DONE,
  ),
  fetchSigninPageExperience: withPayload<DecisionRequest>(T.SIGNIN_OTP_CHECKOUT_FLOW_EXPERIENCE_FETCH),
  getSigninOtpCheckoutFlowDone: withPayload<boolean>(T.SIGNIN_OTP_CHECKOUT_FLOW_EXPERIENCE_DONE),
  fetchSignupPageExperience: withPayload<DecisionRequest>(T.SIGNUP_OTP_CHECKOUT_FLOW_EXPERIENCE_FETCH),
  getSignupOtpCheckoutFlowDone: withPayload<boolean>(T.SIGNUP_OTP_CHECKOUT_FLOW_EXPERIENCE_DONE),
  fetchVeloraPopupPageExperience: withPayload<DecisionRequest & { readonly onCallback?: Callback }>(
    T.VELORA_POPUP_FLOW_EXPERIENCE_FETCH,
  ),
  getVeloraPopupFlowDone: withPayload<boolean>(T.VELORA_POPUP_FLOW_EXPERIENCE_DONE),

  // What the shopper saw and pressed
  sendRecommendationClickEvent: withPayload<{ readonly name: string }>(T.RECOMMENDATIONS_CLICK_EVENT),
  sendEndcapImpressionEvent: withPayload<RailImpression>(T.END_CAP_IMPRESSION),
  sendEndcapClickEvent: withPayload<RailClick>(T.END_CAP_CLICK),
  sendABTestEvent: withPayload<{ readonly eventName: string }>(T.AB_TESTING_EVENT),
  sendCartPageCTCClickEvent: bare(T.CART_PAGE_CTC_CLICK),
  sendPaymentPageCTCClickEvent: bare(EXPERIENCE.PAYMENT_PAGE_CTC_CLICK),

  // A rail's product on its way to the basket
  getRecProductVariantDetails: withPayload<{
    readonly code: string;
    readonly callBack?: () => void;
    /** The shopper has been told. */
    readonly onFailed?: () => void;
  }>(T.RECOMMENDATIONS_GET_REC_ITEM_SELECTED),
  updateRecommendationSelectedItem: prepared(
    T.RECOMMENDATIONS_ITEM_SELECTED,
    (productData: ProductDetail, selectedProduct: ProductDetail) => ({
      productData: serialize(productData),
      selectedProduct: serialize(selectedProduct),
    }),
  ),
  setDefaultVariant: withModel<Variant>(T.RECOMMENDATIONS_SET_DEFAULT_VARIANT),
  getVariantDetails: withPayload<string>(T.RECOMMENDATIONS_GET_VARIANT_DETAILS),
  getVariantDetailsSuccess: withModel<ProductDetail>(T.RECOMMENDATIONS_GET_VARIANT_DETAILS_SUCCESS),
  recommendationUpdateSize: withPayload<string>(T.UPDATE_SIZE),
};
