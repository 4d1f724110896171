/*
 * Turns the `recommendations` slice into what screens read. Plain values come straight from the
 * state through `stored`, and JSON records become models through `selectModel`. The basket and
 * address experiences are stored as model instances, so `selectCopy` serialises them and reads
 * them back into a new model. Which helper a selector uses thus follows from how the state keeps
 * its field, and the two must change together.
 */
import { ProductDetail } from '#/models/ProductDetail';
import { ProductRecommendations } from '#/models/ProductRecommendations';
import type { ModelClass } from '#/utils/model';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { modelSelector, selectModel } from '../modelSelector';
import { AddressPageMonetateExperienceDetails } from './models/AddressPageMonetateExperienceDetails';
import { CartPageMonetateExperienceDetails } from './models/CartPageMonetateExperienceDetails';
import { MonetateAlgoliaPLPInfo } from './models/MonetateAlgoliaPLPInfo';
import { MonetateJson } from './models/MonetateJson';
import { MonetateOfferModel } from './models/MonetateOfferModel';
import { PaymentPageMonetateExperinceDetails } from './models/PaymentPageMonetateExperinceDetails';
import type { RecommendationState } from './RecommendationState';

/**
 * The least of the root state that these selectors need, so they accept any state that holds this
 * slice.
 */
interface WithRecommendations {
  readonly recommendations: RecommendationState;
}
type Part<T> = (recommendations: RecommendationState) => T;

/**
 * Lifts a function of the slice to a selector of the whole state. It hands on what `part` returns
 * without copying, so an unchanged field keeps giving the same reference. A `part` that built a
 * new object would give a different one on each call.
 */
const stored =
  <T>(part: Part<T>) =>
  ({ recommendations }: WithRecommendations) =>
    part(recommendations);
/**
 * The key is checked against `abTesting`, and the result keeps that field's own type:
 * `experiment('ratingsOnPLP')` gives a boolean, `experiment('htmlData')` a string or null. Nothing
 * is normalised, so `prebasketCalculationFlag` can come out as false, null or an action.
 */
const experiment = <K extends keyof RecommendationState['abTesting']>(key: K) =>
  stored(({ abTesting }) => abTesting[key]);

/**
 * The part is typed `unknown`, so the compiler accepts any field here; whoever adds a selector has
 * to see that the field holds a rail's record. The similar products do not come this way because
 * the state already keeps them as a model.
 */
const rail = (part: Part<unknown>) => selectModel(ProductRecommendations, stored(part));

/** Of a model that is stored as it is. */
const selectCopy = <M extends object>(type: ModelClass<M>, part: Part<M | null>) =>
  modelSelector(stored(part), (model) =>
    model ? ObjectMapper.deserialize(type, ObjectMapper.serialize(model)) : undefined,
  );

/**
 * Stands apart from the object below because two of its members need it.
 * `getRecommendationSelection` is this selector itself, while `getSelectedProductImage` selects by
 * its `record`, makes the model with its `build` and falls back to an empty string if there is no
 * model or no image.
 */
const selectedItem = selectModel(
  ProductDetail,
  stored(({ selectedProduct }) => selectedProduct.selectedItem),
);

/** Reads the `recommendations` slice. Screens take the models through `useModel`. */
export const RecommendationSelector = {
  getCustomersViewedProductForPDP: rail(({ customersViewed }) => customersViewed.pdp),
  getCustomersViewedProductForPreBasket: rail(({ customersViewed }) => customersViewed.preBasket),
  getYouMayAlsoLikeForPDP: rail(({ youMayAlsoLike }) => youMayAlsoLike.pdp),
  getYouMayAlsoLikeForPrebasket: rail(({ youMayAlsoLike }) => youMayAlsoLike.preBasket),
  getYouMayAlsoLikeForBasket: rail(({ youMayAlsoLike }) => youMayAlsoLike.basket),
  getYouMayAlsoLikeForHome: rail(({ youMayAlsoLike }) => youMayAlsoLike.home),
  getYouMayAlsoLikeForThankYou: rail(({ youMayAlsoLike }) => youMayAlsoLike.thankYou),
  getViewSimilarProductsForPDP: stored(({ viewSimilarProducts }) => viewSimilarProducts.pdp),

  getSocialProofingDataDone: experiment('socialProofingData'),
  isModularPDPEnabled: experiment('modularPDPComponent'),
  isHybridPDPComponentEnabled: experiment('hybridPDPComponent'),
  showFiltersInPLP: experiment('showFiltersInPLP'),
  getHTMLData: experiment('htmlData'),
  getRatingsForPLP: experiment('ratingsOnPLP'),
  getWishlistInCart: experiment('wishlistInCart'),
  getPrebasketCalculationFlag: experiment('prebasketCalculationFlag'),
  getVariantsForSearchDropdown: stored(({ abTesting }) => abTesting.searchDropDown[0]),
  getMonetateOfferModelForHome: selectModel(MonetateOfferModel, experiment('offerStrip')),
  getMonetateAlgoliaPLPInfo: selectModel(MonetateAlgoliaPLPInfo, experiment('reRankPLPAlgolia')),
  getABTestSearchShowNewFilter: selectModel(MonetateJson, experiment('showNewFilterJson')),
  getABTestSearchNewPLP: selectModel(MonetateJson, experiment('newPLP')),
  isListingDecided: experiment('isListingDecided'),
  getBestSellerForPLP: stored(({ bestSellerPlp }) => bestSellerPlp.enable),

  getPaymentPageExperience: selectModel(
    PaymentPageMonetateExperinceDetails,
    stored(({ paymentPageExperience }) => paymentPageExperience.pageExperience),
  ),
  getCartPageCtaInfo: selectCopy(
    CartPageMonetateExperienceDetails,
    ({ cartPageExperience }) => cartPageExperience.pageExperience,
  ),
  getAddressPageExperience: selectCopy(
    AddressPageMonetateExperienceDetails,
    ({ addressPageExperience }) => addressPageExperience.pageExperience,
  ),
  getShippingFodelUiDetails: stored(({ shippingPageExperience }) => shippingPageExperience.pageExperience),
  getSigninOtpCheckoutFlowValue: stored(({ otpSigninCheckoutFlowValue }) => otpSigninCheckoutFlowValue),
  getSignupOtpCheckoutFlowValue: stored(({ otpSignupCheckoutFlowValue }) => otpSignupCheckoutFlowValue),
  getVeloraPopupCreateExperienceValue: stored(({ veloraPopupCreate }) => veloraPopupCreate),

  getRecommendationSelectionProduct: selectModel(
    ProductDetail,
    stored(({ selectedProduct }) => selectedProduct.product),
  ),
  getRecommendationSelection: selectedItem,
  getSelectedProductImage: modelSelector(
    selectedItem.record,
    (record) => selectedItem.build(record)?.carouselImageUrl ?? '',
  ),
};
