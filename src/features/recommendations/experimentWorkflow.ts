/*
 * Asks the engine about experiments and turns its answers into store actions and callbacks. The
 * entries differ in where a result goes: `storedExperiment` saves it and tells the caller,
 * `featureCheck` only calls back, and the last two deal with several slots at once. Each hands
 * `request` the call to make, the steps for an answer and the steps for a failure.
 */
import type { Action, ActionCreator } from '../actionCreators';
import type { Callback } from '../Outcome';
import { every, request, tell } from '../workflow';
import { ABTestSlotNode as Slot } from './ABTestSlotNode';
import { ActionTypes } from './ActionTypes';
import { decided, engine, logs } from './engineCalls';
import type { MonetateAppAction } from './models/MonetateAppAction';
import type { MonetateResponse } from './models/MonetateResponse';
import {
  RecommendationActions as A,
  type DecisionRequest,
  type FeatureRequest,
  type SlotDecision,
} from './RecommendationActions';
import { collectSlotActions, firstSlotAction, firstVariantSlotAction, variantsOf } from './slotLookups';

/**
 * Makes the action that stores a result. Null stands both for a failed request and for an answer
 * in which the slot has no match, so the store cannot tell these apart.
 */
type Stores = (found: MonetateAppAction | null) => Action;

/** An experiment of one slot, whose result the store keeps. */
const storedExperiment = (
  fetch: ActionCreator<DecisionRequest & { readonly onCallback?: Callback }>,
  slot: string,
  done: Stores,
  failure?: string,
) =>
  every(
    fetch,
    request(
      (asked) => engine().getABTestingData(asked),
      ({ actions }, { onCallback }) => [
        done(firstVariantSlotAction(slot, actions) ?? null),
        tell(onCallback, { status: true, message: 'success' }),
      ],
      (error, { onCallback }) => [
        done(null),
        tell(onCallback, { status: false, message: error.message }),
        logs(failure, error),
      ],
    ),
  );

/**
 * Narrows a result to its `visible` field for stores that keep a boolean. A found action with
 * `visible` true gives true; null, from a failure or a missing match, gives false.
 */
const asFlag =
  (done: (isVisible: boolean) => Action): Stores =>
  (found) =>
    done(found?.visible ?? false);

/**
 * The callback is the whole result: it is called without a value if the slot has a match among the
 * JSON actions, and otherwise not at all. A failure is only logged, so to the caller silence means
 * either "no" or "failed".
 */
const featureCheck = (check: ActionCreator<FeatureRequest>, slot: string) =>
  every(
    check,
    request(
      ({ abTestData }) => engine().getABTestingData(abTestData),
      (answer, { callback }) =>
        firstVariantSlotAction(slot, answer.ofType(ActionTypes.JSON)) ? [tell(callback)] : [],
      (error) => [logs('Failed to get the product Details', error)],
    ),
  );

function decisionsOf(answer: MonetateResponse, slots: readonly string[]) {
  const decisions: Record<string, SlotDecision> = {};
  // Each slot asked about gets an entry first, so the caller can read it without a check. Asking
  // for `a` and `b` when only `b` has an action leaves `a` with `isVariant` false and a null
  // action.
  for (const slot of slots) decisions[slot] = { isVariant: false, action: null };
  // If a slot has several actions, the last one in the list overwrites the others.
  for (const action of collectSlotActions(answer, slots) ?? [])
    decisions[action.slotNodeId] = { isVariant: action.modifiedIsVariant, action };
  return decisions;
}

/** Ratings and best sellers are only ever switched on, and for a control group too. */
function listingDecisions(answer: MonetateResponse): readonly Action[] {
  // Only whether a list came back counts; the `visible` and `modifiedIsVariant` of its actions are
  // not looked at.
  const has = (slot: string) => !!collectSlotActions(answer, [slot]);
  const variants = variantsOf(answer.ofType(ActionTypes.JSON));
  // The two switches add an action only when their slot is found, so an answer without it leaves
  // the stored value alone. The filter and the new listing are set each time, with null clearing
  // an earlier result. Among several variants the last one with the new filter wins, but the first
  // one with the new listing slot.
  return [
    ...(has(Slot.RATINGS_ON_PLP) ? [A.setABTestRatingsonPLP(true)] : []),
    ...(has(Slot.BEST_SELLER_ENABLED_PLP) ? [A.setBestSellerMonetateEnabled(true)] : []),
    A.getABTestSearchShowNewFilter(
      variants.filter(({ json }) => json?.shouldShowNewFilter).at(-1)?.json ?? null,
    ),
    A.getABTestSearchPageNewPlpDone(
      variants.find(({ appActions }) => firstSlotAction(Slot.NewPLP, appActions))?.json ?? null,
    ),
  ];
}

/**
 * Only the search entry passes its answer through `decided`. An engine without decisions therefore
 * takes its failure path, which sets both listing results to null.
 */
export const experimentWorkflow = [
  storedExperiment(A.showFiltersInPLP, Slot.showFiltersInPLP, A.showFiltersInPLPDone),
  storedExperiment(
    A.fetchPrebasketCalculationFlag,
    Slot.PREBASKET_CALCULATION,
    A.fetchPrebasketCalculationFlagDone,
    'Failed to get the pre basket calculation flag',
  ),
  storedExperiment(
    A.getHybridPDPABTestingData,
    Slot.hybridPdp,
    A.getHybridPDPABTestingDataSuccess,
    'Failed to get the product Details Hybrid PDP Experience',
  ),
  storedExperiment(
    A.fetchSignupPageExperience,
    Slot.signupOtpFlowCheckout,
    asFlag(A.getSignupOtpCheckoutFlowDone),
    'Failed to fetch Sign up experience details',
  ),
  storedExperiment(
    A.fetchSigninPageExperience,
    Slot.signinOtpFlowCheckout,
    asFlag(A.getSigninOtpCheckoutFlowDone),
    'Failed to fetch Sign in experience details',
  ),
  storedExperiment(
    A.fetchVeloraPopupPageExperience,
    Slot.veloraPopupCreate,
    asFlag(A.getVeloraPopupFlowDone),
    'Failed to fetch Velora popup experience details',
  ),
  featureCheck(A.getDynamicSuggestionsPDPABTestingData, Slot.dynamicSuggestionsPDP),
  featureCheck(A.getABTestBundleDiscountRequest, Slot.BundleDiscountPDP),
  every(
    A.fetchABTestDataFromMonetate,
    request(
      ({ abTestData }) => engine().getABTestingData(abTestData),
      (answer, { slotNode, callback }) => [tell(callback, decisionsOf(answer, slotNode))],
      (error) => [logs('Failed to get Monetate Data for AB Test', error)],
    ),
  ),
  every(
    A.getSearchRecommondation,
    request(
      async () => decided(await engine().getCustomersViewedProducts('Search')),
      listingDecisions,
      (error) => [
        A.getABTestSearchShowNewFilter(null),
        A.getABTestSearchPageNewPlpDone(null),
        logs('Failed to fetch Recommondation for search', error),
      ],
    ),
  ),
];
