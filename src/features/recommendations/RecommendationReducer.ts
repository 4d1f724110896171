import { CommonActionTypes } from '#/events/CommonActions';
import type { JsonRecord } from '#/utils/ObjectMapper';
import { chooseVariant, editProduct } from '../editProduct';
import { plainSlice } from '../slice';
import type { MonetateAppAction } from './models/MonetateAppAction';
import { RecommendationActions as A } from './RecommendationActions';
import { RecommendationActionTypes } from './RecommendationActionTypes';
import {
  initialRecommendationState as initial,
  type RecommendationState as State,
} from './RecommendationState';

const { resets, on, reducer } = plainSlice(initial);

/** Stores what the action carries as one member of a group. */
const keeps =
  <G extends keyof State, M extends keyof State[G]>(group: G, member: M) =>
  (state: State, value: State[G][M]): State => ({
    ...state,
    [group]: { ...state[group], [member]: value },
  });
const clears =
  <G extends keyof State, M extends keyof State[G]>(group: G, member: M) =>
  (state: State): State =>
    keeps(group, member)(state, initial[group][member]);

const withSelected = (state: State, change: Partial<State['selectedProduct']>): State => ({
  ...state,
  selectedProduct: { ...state.selectedProduct, ...change },
});
/** Without a selected item there is nothing to edit. */
const editsItem =
  <P>(edit: (item: JsonRecord, carried: P) => JsonRecord) =>
  (state: State, carried: P): State => {
    const { selectedItem } = state.selectedProduct;
    return selectedItem ? withSelected(state, { selectedItem: edit(selectedItem, carried) }) : state;
  };

export const recommendationReducer = reducer([
  // A rail is gone while the next one is on its way.
  on(A.getCustomersViewedProductsForPDP, clears('customersViewed', 'pdp')),
  on(A.getCustomersViewedProductsForPDPDone, keeps('customersViewed', 'pdp')),
  on(A.getCustomersViewedProductsForPrebasket, clears('customersViewed', 'preBasket')),
  on(A.getCustomersViewedProductsForPrebasketDone, keeps('customersViewed', 'preBasket')),
  on(A.getYouMayAlsoLikeProductsForBasket, clears('youMayAlsoLike', 'basket')),
  on(A.getYouMayAlsoLikeProductsForBasketDone, keeps('youMayAlsoLike', 'basket')),
  on(A.getYouMayAlsoLikeProductsForHome, clears('youMayAlsoLike', 'home')),
  on(A.getYouMayAlsoLikeProductsForHomeDone, keeps('youMayAlsoLike', 'home')),
  on(A.getYouMayAlsoLikeProductsForPDP, clears('youMayAlsoLike', 'pdp')),
  on(A.getYouMayAlsoLikeProductsForPDPDone, keeps('youMayAlsoLike', 'pdp')),
  on(A.getYouMayAlsoLikeProductsForPrebasket, clears('youMayAlsoLike', 'preBasket')),
  on(A.getYouMayAlsoLikeProductsForPrebasketDone, keeps('youMayAlsoLike', 'preBasket')),
  on(A.getYouMayAlsoLikeProductsForThankYou, clears('youMayAlsoLike', 'thankYou')),
  on(A.getYouMayAlsoLikeProductsForThankYouDone, keeps('youMayAlsoLike', 'thankYou')),
  on(
    A.fetchRecommendationsForPDP,
    clears('youMayAlsoLike', 'pdp'),
    clears('viewSimilarProducts', 'pdp'),
    clears('abTesting', 'socialProofingData'),
  ),
  on(A.viewSimilarProductsResolved, keeps('viewSimilarProducts', 'pdp')),
  on(A.getSocialProofingDataDone, keeps('abTesting', 'socialProofingData')),

  on(A.showFiltersInPLPDone, keeps('abTesting', 'showFiltersInPLP')),
  on(A.fetchPrebasketCalculationFlagDone, keeps('abTesting', 'prebasketCalculationFlag')),
  on(
    RecommendationActionTypes.RECOMMENDATIONS.RECOMMENDATIONS_DISPLAY_MODULAR_PDP_COMPONENT_FOR_PDP_DONE,
    (state, found) => keeps('abTesting', 'modularPDPComponent')(state, found as MonetateAppAction | null),
  ),
  on(A.getHybridPDPABTestingDataSuccess, keeps('abTesting', 'hybridPDPComponent')),
  on(A.getSearchRecommondation, clears('abTesting', 'showNewFilterJson')),
  on(A.getABTestSearchShowNewFilter, keeps('abTesting', 'showNewFilterJson')),
  on(A.getABTestSearchPageNewPlpDone, keeps('abTesting', 'newPLP'), (state) =>
    keeps('abTesting', 'isListingDecided')(state, true),
  ),
  on(A.setABTestRatingsonPLP, keeps('abTesting', 'ratingsOnPLP')),
  on(A.setBestSellerMonetateEnabled, keeps('bestSellerPlp', 'enable')),
  on(A.setSearchDropDownVariant, (state, variants) =>
    keeps('abTesting', 'searchDropDown')(state, variants ?? []),
  ),
  on(A.getABTestOfferStripDone, keeps('abTesting', 'offerStrip')),
  on(A.getABTestReRankPLPAlgoliaInfoDone, keeps('abTesting', 'reRankPLPAlgolia')),
  on(A.getHTMLDataDone, keeps('abTesting', 'htmlData')),
  on(A.abTestForWishlistInCartResolved, keeps('abTesting', 'wishlistInCart')),

  on(A.getCartPageCtaDone, keeps('cartPageExperience', 'pageExperience')),
  on(A.getMonetateExperienceForAddressFormDone, keeps('addressPageExperience', 'pageExperience')),
  on(A.getExperienceForShippingPageDone, keeps('shippingPageExperience', 'pageExperience')),
  on(A.getExperienceForPaymentPageDone, keeps('paymentPageExperience', 'pageExperience')),
  on(A.getSigninOtpCheckoutFlowDone, keeps('otpSigninCheckoutFlowValue', 'visible')),
  on(A.getSignupOtpCheckoutFlowDone, keeps('otpSignupCheckoutFlowValue', 'visible')),
  on(A.getVeloraPopupFlowDone, keeps('veloraPopupCreate', 'visible')),

  on(A.updateRecommendationSelectedItem, (state, { productData, selectedProduct }) =>
    withSelected(state, { product: productData, selectedItem: selectedProduct }),
  ),
  on(
    A.setDefaultVariant,
    editsItem((item, { variantType, variants }) => ({ ...item, variantType, variants })),
  ),
  on(A.getVariantDetailsSuccess, (state, selectedItem) => {
    const { product } = state.selectedProduct;
    const choose = chooseVariant(selectedItem.colorVariantCode);
    return withSelected(state, { selectedItem, product: product && editProduct(product, choose) });
  }),
  on(
    A.recommendationUpdateSize,
    editsItem((item, code) => editProduct(item, chooseVariant(code))),
  ),
  on(CommonActionTypes.RESET_USER_STATE, resets),
]);
