import type { AppState } from '#/app/store';
import { Product } from '#/models/Product';
import type { ProductRecommendations } from '#/models/ProductRecommendations';
import { shopProduct } from '#/testing/shopProduct';
import { startShop } from '#/testing/startShop';
import { CrashReporter } from '#/utils/CrashReporter';
import { logger } from '#/utils/logger';
import { ask } from '../ask';
import { Entries } from '../cart/models/Entries';
import { RecommendationActions as A, type SlotDecision } from './RecommendationActions';
import { RecommendationSelector as Select } from './RecommendationSelector';
import { RecommendationsService } from './RecommendationsService';

const startAsGuest = () => startShop({ concept: 'dastrel', isCustomer: false });
const departmentsOf = (rail?: ProductRecommendations) => [
  ...new Set(rail?.products.map(({ categories }) => categories[0]?.code)),
];
const decisions = (...actions: readonly object[]) => ({
  path: '/decide/',
  body: { meta: { code: 200 }, data: { responses: [{ actions }] } },
});

afterEach(() => jest.restoreAllMocks());

describe('rails', () => {
  test('the home page gets its rail, its strips and the look of the search', async () => {
    const { store, sandbox, until } = await startAsGuest();
    await sandbox.experiments({
      Search_Dropdown_VARIANTA: 'variant',
      html_data: 'control',
      algolia_key: 'variant',
    });
    store.dispatch(A.getYouMayAlsoLikeProductsForHome());
    await until(Select.getVariantsForSearchDropdown);

    const state = store.getState();
    expect(Select.getYouMayAlsoLikeForHome(state)).toMatchObject({ title: 'Recently Viewed', actionId: -1 });
    expect(Select.getMonetateOfferModelForHome(state)?.promo_link).toBe('/offers');
    expect(Select.getMonetateAlgoliaPLPInfo(state)?.city).toBe('Riyadh');
    expect(Select.getHTMLData(state)).toBeNull();
    expect(Select.getVariantsForSearchDropdown(state)?.slotNodeId).toBe('Search_Dropdown_VARIANTA');
  });

  test('"Recently Viewed" is empty until a product was looked at', async () => {
    const { store, until } = await startAsGuest();
    const viewed = async () => {
      store.dispatch(A.getYouMayAlsoLikeProductsForHome());
      await until(Select.getYouMayAlsoLikeForHome);
      const rail = Select.getYouMayAlsoLikeForHome(store.getState());
      return rail?.products.map(({ baseProductPK }) => baseProductPK);
    };
    expect(await viewed()).toEqual([]);
    const dress = await shopProduct('women-dresses');
    store.dispatch(A.fetchRecommendationsForPDP(dress));
    await until(Select.getYouMayAlsoLikeForPDP);
    expect(await viewed()).toEqual([dress.baseProduct]);
  });

  test('the product page gets its rails and social proof, but no rail of a control group', async () => {
    const { store, sandbox, until } = await startAsGuest();
    await sandbox.experiments({ you_may_also_like: 'control' });
    const dress = await shopProduct('women-dresses');
    const reported = jest.spyOn(RecommendationsService.engine, 'sendABTestingEvent');
    store.dispatch(A.fetchRecommendationsForPDP(dress));
    await until(Select.getViewSimilarProductsForPDP);

    const state = store.getState();
    const similar = Select.getViewSimilarProductsForPDP(state)?.products ?? [];
    expect(new Set(similar.map(({ categories }) => categories[1]?.code))).toEqual(new Set(['women-dresses']));
    expect(similar.map(({ baseProductPK }) => baseProductPK)).not.toContain(dress.baseProduct);
    expect(Select.getSocialProofingDataDone(state)?.count).toBeGreaterThan(0);
    expect(Select.getYouMayAlsoLikeForPDP(state)).toBeUndefined();
    expect(reported.mock.calls).toEqual([[{ eventName: 'VIEW_SIMILAR_PRODUCTS_BUTTON_VIEWED_PDP' }]]);
    await reported.mock.results[0]?.value;
  });

  test('the basket’s rail carries its reporting ids, and a late answer about the basket before is dropped', async () => {
    const { store, until } = await startAsGuest();
    const basketOf = async (category: string) => {
      const { code, baseProduct } = await shopProduct(category);
      return [new Entries({ product: new Product({ code, baseProduct }) })];
    };
    const [before, now] = [await basketOf('women-dresses'), await basketOf('men-shirts')];
    const { engine } = RecommendationsService;
    const late = await engine.getYouMayAlsoLikeProductsForBasketScreen(before);
    const answered = until(Select.getYouMayAlsoLikeForBasket).then(() => late);
    jest.spyOn(engine, 'getYouMayAlsoLikeProductsForBasketScreen').mockReturnValueOnce(answered);

    store.dispatch(A.getYouMayAlsoLikeProductsForBasket(before));
    store.dispatch(A.getYouMayAlsoLikeProductsForBasket(now));
    await answered;
    await new Promise(setImmediate);
    const rail = Select.getYouMayAlsoLikeForBasket(store.getState());
    expect(departmentsOf(rail)).toEqual(['men']);
    expect([rail?.actionId, rail?.experienceId]).not.toContain(-1);
  });

  test('nonsense inside a readable answer does not reach the screens', async () => {
    const { store, sandbox, until } = await startAsGuest();
    const report = jest.spyOn(CrashReporter, 'updateCrash').mockImplementation(() => {});
    const dress = await shopProduct('women-dresses');
    await sandbox.answer(
      decisions(
        { actionType: 'monetate:action:SocialProofData', data: { count: 3 } },
        {
          actionType: 'monetate:action:OmnichannelRecommendation',
          component: 'you_may_also_like',
          impressionReporting: [{ experience_id: 'seven' }],
          items: [{}, { id: 'a' }],
        },
      ),
    );
    store.dispatch(A.getCustomersViewedProductsForPDP(dress));
    store.dispatch(A.fetchRecommendationsForPDP(dress));
    await until(
      ({ recommendations }) => recommendations.customersViewed.pdp && recommendations.youMayAlsoLike.pdp,
    );
    expect(Select.getCustomersViewedProductForPDP(store.getState())).toMatchObject({
      experienceId: -1,
      products: [{ code: 'a' }],
    });
    expect(Select.getSocialProofingDataDone(store.getState())).toBeNull();
    expect(report).toHaveBeenCalled();
  });

  test('a guest picks a rail’s product, then another colour of it', async () => {
    const { store, sandbox, until } = await startAsGuest();
    const dress = await shopProduct('women-dresses');
    await sandbox.forgetRequests();
    await ask<void>(store.dispatch, (callBack) =>
      A.getRecProductVariantDetails({ code: dress.code, callBack }),
    );
    expect((await sandbox.requests('/products/'))[0]?.query).toEqual({
      appId: expect.any(String),
      fields: 'FULL',
      deviceId: expect.stringMatching(/^SBS_/),
    });
    expect(Select.getRecommendationSelection(store.getState())?.hasSizeVariants).toBe(true);

    const other = dress.variants[1]?.code ?? '';
    store.dispatch(A.getVariantDetails(other));
    await until((state) => Select.getRecommendationSelection(state)?.code === other);
    expect(Select.getRecommendationSelectionProduct(store.getState())?.productCode).toBe(other);
  });
});

describe('experiments', () => {
  test('every slot that is asked for gets its decision', async () => {
    const { store, sandbox } = await startAsGuest();
    await sandbox.experiments({ PdpPROMOTION: 'control', ModularPDP: 'off' });
    const slotNode = ['RATINGS_ON_PDP', 'PdpPROMOTION', 'ModularPDP'];
    expect(
      await ask<Record<string, SlotDecision>>(store.dispatch, (callback) =>
        A.fetchABTestDataFromMonetate({ abTestData: { pageType: 'ProductPage' }, slotNode, callback }),
      ),
    ).toMatchObject({
      RATINGS_ON_PDP: { isVariant: true, action: { slotNodeId: 'RATINGS_ON_PDP' } },
      PdpPROMOTION: { isVariant: false, action: { slotNodeId: 'PdpPROMOTION' } },
      ModularPDP: { isVariant: false, action: null },
    });
  });

  test.each([
    ['variant', true],
    ['hidden', false],
    ['control', false],
  ] as const)('the loyalty pop-up in the group "%s"', async (group, visible) => {
    const { store, sandbox } = await startAsGuest();
    await sandbox.experiments({ VeloraPopupCreate: group });
    expect(
      await ask(store.dispatch, (onCallback) =>
        A.fetchVeloraPopupPageExperience({ pageType: 'VeloraPopup', onCallback }),
      ),
    ).toMatchObject({ status: true });
    expect(Select.getVeloraPopupCreateExperienceValue(store.getState())).toEqual({ visible });
  });

  test('a listing’s control group sees ratings but not the new layout', async () => {
    const { store, sandbox, until } = await startAsGuest();
    await sandbox.experiments({ all: 'control', showNewFilter: 'variant', BEST_SELLER_ENABLED_PLP: 'off' });
    store.dispatch(A.getSearchRecommondation());
    await until(Select.getABTestSearchShowNewFilter);
    const state = store.getState();
    expect(
      [Select.getRatingsForPLP, Select.getBestSellerForPLP, Select.getABTestSearchNewPLP].map((select) =>
        select(state),
      ),
    ).toEqual([true, false, undefined]);
  });

  test('basket and checkout get their looks', async () => {
    const { store, sandbox, until } = await startAsGuest();
    await sandbox.experiments({
      ...{ checkoutNow: 'variant', free_shipping_progress: { threshold: 0 } },
      ...{ CTA_Button: { settings: { text: 'Pay' } }, CTA_Button_COD: 'hidden', TABBY: 'hidden' },
      ...{ fodel_ui_variant_1: 'variant', AddressLine2: 'off' },
    } as const);
    store.dispatch(A.getCartCallToAction());
    store.dispatch(A.getExperienceForPaymentPage({ pageName: 'PaymentPage' }));
    await ask(store.dispatch, (onCallback) =>
      A.getMonetateExperienceForAddressForm({ screenName: 'Checkout', onCallback }),
    );
    expect(
      await ask<string>(store.dispatch, (onCallback) =>
        A.getExperienceForShippingPage({ pageName: 'ShippingPage', onCallback }),
      ),
    ).toBe('fodel_ui_variant_1');
    await until((state) => Select.getCartPageCtaInfo(state) && Select.getPaymentPageExperience(state));

    const state = store.getState();
    expect(Select.getCartPageCtaInfo(state)).toMatchObject({
      checkout: { text: 'Checkout securely' },
      freeShippingCartDetails: undefined,
    });
    expect(Select.getPaymentPageExperience(state)).toMatchObject({
      submit: { text: 'Pay' },
      submitCOD: undefined,
      isTabbyEnabled: false,
      isEmailConsentEnabled: true,
    });
    expect(Select.getAddressPageExperience(state)).toEqual({
      simplifiedAreaSelector: true,
      addressLine2: false,
      nearbyPlace: true,
    });
  });

  test('when the service goes down its strips go, and whoever waits is told', async () => {
    const { store, sandbox, until } = await startAsGuest();
    jest.spyOn(logger, 'error').mockImplementation(() => {});
    const hasStrip = (state: AppState) =>
      Select.getHTMLData(state) || Select.getMonetateOfferModelForHome(state);
    store.dispatch(A.getYouMayAlsoLikeProductsForHome());
    await until(Select.getVariantsForSearchDropdown);
    expect(hasStrip(store.getState())).toBeTruthy();

    await sandbox.answer({ path: '/decide/', status: 503 });
    store.dispatch(A.getYouMayAlsoLikeProductsForHome());
    await until((state) => !hasStrip(state));
    expect(Select.getVariantsForSearchDropdown(store.getState())).toBeDefined();
    expect(
      await ask(store.dispatch, (onCallback) =>
        A.getMonetateExperienceForAddressForm({ screenName: 'Checkout', onCallback }),
      ),
    ).toMatchObject({ status: false });
    expect(Select.getAddressPageExperience(store.getState())?.simplifiedAreaSelector).toBe(false);
  });

  test('India has none: nobody is kept waiting for them, and that is no error', async () => {
    const { store } = await startShop({ country: 'in', isCustomer: false });
    const errors = jest.spyOn(logger, 'error').mockImplementation(() => {});
    await RecommendationsService.initializeEngine();
    store.dispatch(A.sendABTestEvent({ eventName: 'PLP_ATC_Ratings' }));
    store.dispatch(A.getSearchRecommondation());
    expect(
      await Promise.all([
        ask<string>(store.dispatch, (onCallback) =>
          A.getExperienceForShippingPage({ pageName: 'ShippingPage', onCallback }),
        ),
        ask(store.dispatch, (onCallback) =>
          A.fetchVeloraPopupPageExperience({ pageType: 'VeloraPopup', onCallback }),
        ),
      ]),
    ).toMatchObject(['', { status: false }]);
    expect(errors).not.toHaveBeenCalled();
  });
});
