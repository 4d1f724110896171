import { CommonActions } from '#/events/CommonActions';
import { ImageModel } from '#/models/ImageModel';
import { ProductDetail } from '#/models/ProductDetail';
import { ProductRecommendations } from '#/models/ProductRecommendations';
import { Variant } from '#/models/Variant';
import type { Action } from '../actionCreators';
import { CartPageMonetateExperienceDetails } from './models/CartPageMonetateExperienceDetails';
import { MonetateAppAction } from './models/MonetateAppAction';
import { MonetateJson } from './models/MonetateJson';
import { PaymentPageMonetateExperinceDetails } from './models/PaymentPageMonetateExperinceDetails';
import { RecommendationActions as A } from './RecommendationActions';
import { recommendationReducer } from './RecommendationReducer';
import { RecommendationSelector as Select } from './RecommendationSelector';
import { initialRecommendationState as initial, type RecommendationState } from './RecommendationState';

const after = (...actions: readonly Action[]) => ({
  recommendations: actions.reduce<RecommendationState>(
    (state, action) => recommendationReducer(state, action),
    initial,
  ),
});

test.each([
  [A.recommendationUpdateSize, 'RECOMMENDATION/UPDATE_SIZE'],
  [A.getYouMayAlsoLikeProductsForHome, 'RECOMMENDATION/RECOMMENDATIONS_YOU_MAY_ALSO_LIKE_HOME_FETCH'],
  [A.getCartPageCtaDone, 'RECOMMENDATION/RECOMMENDATIONS_CART_PAGE_CTA_DONE'],
  [A.getHTMLDataDone, 'EXPERIENCEAB_TEST_HTML_DATA'],
  [A.getExperienceForPaymentPage, 'EXPERIENCEPAYMENT_PAGE_EXPERIENCE_FETCH'],
  [A.getSearchRecommondation, 'RECOMMENDATION/AB_TEST_SEARCH_NEW_PLP'],
])('types that go by other rules', ({ type }, expected) => {
  expect(type).toBe(expected);
});

const rail = new ProductRecommendations({ title: 'For you', actionId: 7 });
const dress = new ProductDetail({
  code: '1',
  images: [new ImageModel('https://pictures.example/1.jpg')],
  variants: ['red', 'blue'].map((code) => new Variant({ code, isSelected: code === 'red' })),
});
const found = [
  A.getCustomersViewedProductsForPDPDone(rail),
  A.getYouMayAlsoLikeProductsForPDPDone(rail),
  A.viewSimilarProductsResolved(rail),
  A.getSocialProofingDataDone({ count: 3, proofType: 'view', lookbackMinutes: 60 }),
  A.getABTestSearchShowNewFilter(new MonetateJson({ showNewFilter: '1' })),
  A.getABTestSearchPageNewPlpDone(new MonetateJson()),
  A.setSearchDropDownVariant([new MonetateAppAction({ slotNodeId: 'first' }), new MonetateAppAction()]),
  A.setBestSellerMonetateEnabled(true),
];

test('the next product clears its rails, but for what others viewed', () => {
  const state = after(...found, A.fetchRecommendationsForPDP(dress));
  expect(Select.getCustomersViewedProductForPDP(state)).toEqual(rail);
  expect(Select.getYouMayAlsoLikeForPDP(state)).toBeUndefined();
  expect([Select.getViewSimilarProductsForPDP(state), Select.getSocialProofingDataDone(state)]).toEqual([
    null,
    null,
  ]);
});

test('the next listing keeps its layout until it knows better', () => {
  const state = after(...found);
  expect(Select.getABTestSearchShowNewFilter(state)?.shouldShowNewFilter).toBe(true);
  expect(Select.getVariantsForSearchDropdown(state)?.slotNodeId).toBe('first');
  const next = after(...found, A.getSearchRecommondation(), A.setSearchDropDownVariant(null));
  expect(Select.getABTestSearchShowNewFilter(next)).toBeUndefined();
  expect(Select.getABTestSearchNewPLP(next)).toEqual(new MonetateJson());
  expect(next.recommendations.abTesting.searchDropDown).toEqual([]);
});

test('nothing found is null, and a sign-out forgets everything', () => {
  const nothing = [
    A.getYouMayAlsoLikeProductsForPDPDone(null),
    A.getHTMLDataDone(null),
    A.getCartPageCtaDone(null),
  ];
  expect(after(...nothing)).toEqual(after());
  expect(
    after(A.fetchPrebasketCalculationFlagDone(null)).recommendations.abTesting.prebasketCalculationFlag,
  ).toBeNull();
  expect(after(...found, CommonActions.resetUserState())).toEqual(after());
});

test('what pages look like comes back whole, each time as a new model', () => {
  const freeShippingCartDetails = new MonetateAppAction({
    slotNodeId: 'free_shipping_progress',
    threshold: 80,
  });
  const basket = new CartPageMonetateExperienceDetails({ freeShippingCartDetails });
  const payment = new PaymentPageMonetateExperinceDetails({
    isTabbyEnabled: false,
    isEmailConsentEnabled: true,
  });
  const state = after(A.getCartPageCtaDone(basket), A.getExperienceForPaymentPageDone(payment));
  expect(Select.getCartPageCtaInfo(state)).toEqual(basket);
  expect(Select.getCartPageCtaInfo(state)).not.toBe(basket);
  expect(Select.getPaymentPageExperience(state)).toEqual(payment);
});

test('a product picked from a rail: its colour, then its size', () => {
  const chosen = (product?: ProductDetail) =>
    product?.variants.filter((v) => v.isSelected).map((v) => v.code);
  const blue = new ProductDetail({
    colorVariantCode: 'blue',
    variants: ['S', 'M'].map((code) => new Variant({ code })),
  });
  const picked = [A.updateRecommendationSelectedItem(dress, dress)];
  expect(Select.getSelectedProductImage(after())).toBe('');
  expect(Select.getSelectedProductImage(after(...picked))).toBe(dress.imageUrl);

  const state = after(...picked, A.getVariantDetailsSuccess(blue), A.recommendationUpdateSize('M'));
  expect(chosen(Select.getRecommendationSelectionProduct(state))).toEqual(['blue']);
  expect(chosen(Select.getRecommendationSelection(state))).toEqual(['M']);
  expect(chosen(dress)).toEqual(['red']);
  expect(after(A.recommendationUpdateSize('M'))).toEqual(after());
});
