/*
 * Fills the recommendation rails of the home, product, pre-basket, basket and thank-you screens.
 * An engine answers either with a finished rail, which is passed on as it is, or with a Monetate
 * answer, from whose recommendation actions the rails are built here. Screens that want a single
 * rail share `screenRail`. The home and product pages have loaders of their own, because one
 * answer there also decides strips, search, social proof or similar products. Failures are logged
 * and send null to the rails they concern.
 */
import { ConfigHelper } from '#/config/ConfigHelper';
import { own } from '#/config/configValues';
import { I18nService } from '#/i18n/I18nService';
import type { CMSProductRail } from '#/models/CMSProductRail';
import type { ProductDetail } from '#/models/ProductDetail';
import { ProductRecommendations } from '#/models/ProductRecommendations';
import type { ModelClass } from '#/utils/model';
import { ObjectMapper } from '#/utils/ObjectMapper';
import type { Action, ActionCreator } from '../actionCreators';
import { UserActions } from '../user/UserActions';
import { latest, request, type Work, wait } from '../workflow';
import { ABTestSlotNode as Slot } from './ABTestSlotNode';
import { ActionTypes } from './ActionTypes';
import { buildRail, stampRailReporting } from './buildRail';
import type { RailAnswer } from './DefaultRecommendationEngine';
import { decided, engine, isCustomer, logs } from './engineCalls';
import type { MonetateAction } from './models/MonetateAction';
import { MonetateAlgoliaPLPInfo } from './models/MonetateAlgoliaPLPInfo';
import { MonetateOfferModel } from './models/MonetateOfferModel';
import { MonetateResponse } from './models/MonetateResponse';
import type { SocialProof } from './models/SocialProof';
import { Pages } from './Pages';
import { PageTypeEvents } from './PageTypeEvents';
import { RecommendationActions as A } from './RecommendationActions';
import { RecommendationTypes } from './RecommendationTypes';
import { collectSlotActions, hasBuyItAgainSlot, lastSlotMetadata, variantsOf } from './slotLookups';
import { StrandsService } from './strands/StrandsService';

const { YOU_MAY_ALSO_LIKE, CUSTOMERS_ALSO_VIEWED, VIEW_SIMILAR_PRODUCTS } = RecommendationTypes;

/** The kinds of rail by their configured titles. */
const templates = {
  home: YOU_MAY_ALSO_LIKE,
  youMayAlsoLike: YOU_MAY_ALSO_LIKE,
  customersAlsoViewed: CUSTOMERS_ALSO_VIEWED,
  similarProducts: VIEW_SIMILAR_PRODUCTS,
};
type Kind = keyof typeof templates;

/**
 * The title is read from the configuration at each call, while the template is fixed by the table
 * above.
 */
const railOf = ({ items }: MonetateAction, kind: Kind) =>
  buildRail(items, ConfigHelper.getMonetateConfig().titles[kind], templates[kind]);

/**
 * Reduces either form of answer to one rail. A finished rail returns at once and is never stamped;
 * of a Monetate answer only the first recommendation action counts, and without one the result is
 * null.
 */
function firstRail(answer: RailAnswer, kind: Kind, isStamped = false): ProductRecommendations | null {
  if (answer instanceof ProductRecommendations) return answer;
  const [action] = decided(answer).ofType(ActionTypes.RECOMMENDATION);
  if (!action) return null;
  const rail = railOf(action, kind);
  if (isStamped) stampRailReporting(rail, action);
  return rail;
}

/**
 * `Seed` is what the screen's action carries, such as a product, the basket's entries or an order.
 * `ask` turns it into a request, and `done` wraps the outcome for the store.
 */
interface ScreenRail<Seed> {
  readonly screen: string;
  readonly kind: 'youMayAlsoLike' | 'customersAlsoViewed';
  readonly isStamped: boolean;
  readonly ask: (seed: Seed) => Promise<RailAnswer>;
  readonly done: (rail: ProductRecommendations | null) => Action;
  /** What of the seed may stand in a log. */
  readonly logged?: (seed: Seed) => unknown;
}

/**
 * `NoInfer` lets the fetch action alone fix the seed's type. Without it `ask` and `logged` would
 * take part in the inference instead of being checked against that type.
 */
function screenRail<Seed>(
  fetch: ActionCreator<Seed | undefined>,
  { screen, kind, isStamped, ask, done, logged = (seed) => seed }: ScreenRail<NoInfer<Seed>>,
) {
  const name = kind === 'youMayAlsoLike' ? 'You May Also Like' : 'Customers Viewed';
  // A successful answer without a rail sends no action at all; only a failure sends `done(null)`.
  // The error is logged with whatever `logged` lets through, which is the whole seed by default.
  const load = request(
    async (seed: Seed) => firstRail(await ask(seed), kind, isStamped),
    (rail) => (rail ? [done(rail)] : []),
    (error, seed) => [
      done(null),
      logs(`Failed to fetch ${name} recommendations for ${screen}`, error, logged(seed)),
    ],
  );
  // The check for a seed sits inside the listener, so an action without one still takes over from
  // the load before it and then asks for nothing.
  return latest(fetch, function* (seed) {
    if (seed) yield* load(seed);
  });
}

/**
 * Reads everything but the rail from the home answer. Each setting is sent even when no experiment
 * fills its slot, with null as its value, so what an earlier answer decided does not linger.
 */
function homeDecisions(answer: MonetateResponse, isSignedIn: boolean): readonly Action[] {
  const experiments = answer.ofType(ActionTypes.JSON);
  const settingsOf = <M>(type: ModelClass<M>, slot: string) => {
    const metadata = lastSlotMetadata(slot, experiments);
    return metadata ? ObjectMapper.deserialize(type, metadata) : null;
  };
  // The HTML strip is taken from variants only, whereas the two settings sent through `settingsOf`
  // accept control groups as well. Of several experiments the last to fill the slot decides.
  const strip = lastSlotMetadata(Slot.HtmlData, variantsOf(experiments));
  // Metadata is free-form JSON, so the value may be of any type. The check below lets text through
  // and turns everything else, and empty text, into null.
  const html = strip?.[I18nService.isRTL ? 'promo_html_ar' : 'promo_html_en'];
  return [
    A.getABTestOfferStripDone(settingsOf(MonetateOfferModel, Slot.PromoView)),
    A.getABTestReRankPLPAlgoliaInfoDone(settingsOf(MonetateAlgoliaPLPInfo, Slot.AlgoliaKey)),
    A.getHTMLDataDone((typeof html === 'string' && html) || null),
    A.setSearchDropDownVariant(
      collectSlotActions(answer, [Slot.Search_Dropdown_VARIANTA, Slot.Search_Dropdown_VARIANTB]),
    ),
    ...(isSignedIn && hasBuyItAgainSlot(experiments) ? [UserActions.fetchBuyAgainProducts()] : []),
  ];
}

/** The home page's request also decides the strips and the look of the search. */
function* loadHome(products: readonly CMSProductRail[] = []): Work {
  // Settled before the request, since success and failure both use it to decide whether the
  // buy-again products are touched.
  const isSignedIn = yield* wait(isCustomer());
  // The products and the sign-in state come from the enclosing function, so the request itself
  // runs with undefined. A finished rail carries no experiments, and then `homeDecisions` is left
  // out.
  yield* request(
    () => engine().getYouMayAlsoLikeProductsForHomeScreen(products),
    (answer) => [
      A.getYouMayAlsoLikeProductsForHomeDone(firstRail(answer, 'home')),
      ...(answer instanceof MonetateResponse ? homeDecisions(answer, isSignedIn) : []),
    ],
    (error) => [
      A.getYouMayAlsoLikeProductsForHomeDone(null),
      A.getABTestOfferStripDone(null),
      A.getABTestReRankPLPAlgoliaInfoDone(null),
      A.getHTMLDataDone(null),
      ...(isSignedIn ? [UserActions.fetchBuyAgainProductsDone(null)] : []),
      logs('Failed to fetch You May Also Like recommendations for Home', error, products),
    ],
  )(undefined);
}

/**
 * The data arrives untyped, and both numbers must be present before it may be treated as social
 * proof. Anything else is dropped without failing the rails of the same answer.
 */
const isSocialProof = (data: unknown): data is SocialProof =>
  typeof own(data, 'count') === 'number' && typeof own(data, 'lookbackMinutes') === 'number';

/**
 * Picks the rail by the action's component. A component that is neither of the two gives an empty
 * list, so unknown recommendations in an answer are passed over.
 */
function productPageRail(action: MonetateAction): readonly Action[] {
  if (action.component === YOU_MAY_ALSO_LIKE)
    return [A.getYouMayAlsoLikeProductsForPDPDone(railOf(action, 'youMayAlsoLike'))];
  if (action.component !== VIEW_SIMILAR_PRODUCTS) return [];
  const rail = railOf(action, 'similarProducts');
  const eventName = PageTypeEvents.VIEW_SIMILAR_PRODUCTS_BUTTON_VIEWED_PDP;
  // The event for the viewed button is sent only when the rail has products. The rail itself is
  // sent even when empty, so that the request counts as resolved.
  return [
    ...(rail.products.length > 0 ? [A.sendABTestEvent({ eventName })] : []),
    A.viewSimilarProductsResolved(rail),
  ];
}

/**
 * Strands is asked for one finished rail. Any other engine gets both recommendation names as
 * variables of a single request, so one answer can fill two rails and carry the social proof.
 */
const askForProductPage = (product: ProductDetail): Promise<RailAnswer> =>
  engine() instanceof StrandsService
    ? engine().getYouMayAlsoLikeProducts('PDP', product)
    : engine().getABTestingData({
        pageType: Pages.PDP,
        product,
        customVariables: [
          { variable: 'recommendation', value: YOU_MAY_ALSO_LIKE },
          { variable: `recommendation_${VIEW_SIMILAR_PRODUCTS}`, value: VIEW_SIMILAR_PRODUCTS },
        ],
      });

const loadProductPage = request(
  askForProductPage,
  (answer) => {
    // A finished rail holds no experiments, so the rest of the function, which reads actions by
    // type, does not apply to it.
    if (answer instanceof ProductRecommendations) return [A.getYouMayAlsoLikeProductsForPDPDone(answer)];
    // Only the first social proof action is read, and it counts even in a control group. The
    // recommendations below go through `variantsOf` and so leave control groups out.
    const proof = decided(answer).ofType(ActionTypes.SOCIAL_PROOFING_DATA)[0]?.data;
    return [
      ...(isSocialProof(proof) ? [A.getSocialProofingDataDone(proof)] : []),
      ...variantsOf(decided(answer).ofType(ActionTypes.RECOMMENDATION)).flatMap(productPageRail),
    ];
  },
  (error, product) => [
    A.getYouMayAlsoLikeProductsForPDPDone(null),
    A.viewSimilarProductsResolved(null),
    logs('Failed to fetch Recommendations ', error, product),
  ],
);

/** A late answer about the previous product, basket or department never fills the rail of the next. */
export const railWorkflow = [
  screenRail(A.getCustomersViewedProductsForPDP, {
    screen: 'PDP',
    kind: 'customersAlsoViewed',
    isStamped: true,
    // The engine is looked up when the request is made, here and in the entries below, so an
    // engine chosen after this module was loaded is the one asked.
    ask: (product) => engine().getCustomersViewedProducts('PDP', product),
    done: A.getCustomersViewedProductsForPDPDone,
  }),
  screenRail(A.getCustomersViewedProductsForPrebasket, {
    screen: 'PreBasket',
    kind: 'customersAlsoViewed',
    isStamped: false,
    ask: (product) => engine().getCustomersViewedProducts('PRE_BASKET', product),
    done: A.getCustomersViewedProductsForPrebasketDone,
  }),
  screenRail(A.getYouMayAlsoLikeProductsForBasket, {
    screen: 'Basket',
    kind: 'youMayAlsoLike',
    isStamped: true,
    ask: (entries) => engine().getYouMayAlsoLikeProductsForBasketScreen(entries),
    done: A.getYouMayAlsoLikeProductsForBasketDone,
  }),
  screenRail(A.getYouMayAlsoLikeProductsForPrebasket, {
    screen: 'PreBasket',
    kind: 'youMayAlsoLike',
    isStamped: false,
    ask: (product) => engine().getYouMayAlsoLikeProducts('PRE_BASKET', product),
    done: A.getYouMayAlsoLikeProductsForPrebasketDone,
  }),
  screenRail(A.getYouMayAlsoLikeProductsForThankYou, {
    screen: 'ThankYou',
    kind: 'youMayAlsoLike',
    isStamped: true,
    ask: (order) => engine().getYouMayAlsoLikeProductsForThankYouScreen(order),
    done: A.getYouMayAlsoLikeProductsForThankYouDone,
    // Only the order's id goes into the log. The default would write out the whole order.
    logged: ({ orderId }) => orderId,
  }),
  latest(A.getYouMayAlsoLikeProductsForHome, loadHome),
  latest(A.fetchRecommendationsForPDP, function* (product) {
    // As in `screenRail`, an action without a product replaces the running load but asks for
    // nothing.
    if (product) yield* loadProductPage(product);
  }),
];
