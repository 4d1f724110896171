/*
 * Asks the recommendation engine how the basket, payment, address and shipping pages should look,
 * and turns each answer into the page's done action. The mapping from answer to page details is
 * left to `pageExperiences`. A failed request sends the done action too, with null or default
 * details, so that state hears of an end either way. The address and shipping requests also tell
 * the callback that came with the action.
 */
import { UserActions } from '../user/UserActions';
import { every, request, tell, type Work, wait } from '../workflow';
import { ActionTypes } from './ActionTypes';
import { decided, engine, isCustomer, logs } from './engineCalls';
import { AddressPageMonetateExperienceDetails } from './models/AddressPageMonetateExperienceDetails';
import { basketLookPage, pageExperiences } from './pageExperiences';
import { RecommendationActions as A } from './RecommendationActions';
import { hasBuyItAgainSlot } from './slotLookups';

function* loadBasketExperience(): Work {
  // Settled before the request starts, because both its outcomes need it: buy-again products are
  // fetched, or on failure ended with null, for signed-in customers only.
  const isSignedIn = yield* wait(isCustomer());
  // Buy-again products need both a signed-in customer and a variant that fills the slot. A control
  // group that names the slot does not start the fetch.
  yield* request(
    async () => decided(await engine().getCartPageCTAExperience(basketLookPage)),
    (answer) => [
      ...(isSignedIn && hasBuyItAgainSlot(answer.ofType(ActionTypes.JSON))
        ? [UserActions.fetchBuyAgainProducts()]
        : []),
      A.getCartPageCtaDone(pageExperiences.basket(answer)),
    ],
    (error) => [
      ...(isSignedIn ? [UserActions.fetchBuyAgainProductsDone(null)] : []),
      A.getCartPageCtaDone(null),
      logs(error.message, error),
    ],
  )(undefined);
}

/**
 * The shipping request passes its answer on without `decided`, which works because
 * `pageExperiences.shipping` accepts undefined and then gives an empty layout. Its callback
 * receives the slot's id, or an empty string when the layout has none.
 */
export const pageExperienceWorkflow = [
  every(A.getCartCallToAction, loadBasketExperience),
  every(
    A.getExperienceForPaymentPage,
    request(
      async ({ pageName }) => pageExperiences.payment(decided(await engine().getPageExperience(pageName))),
      (experience) => [A.getExperienceForPaymentPageDone(experience)],
      (error, asked) => [
        A.getExperienceForPaymentPageDone(null),
        logs('Failed to fetch Payment page experince', error, asked),
      ],
    ),
  ),
  every(
    A.getMonetateExperienceForAddressForm,
    request(
      async ({ screenName }) => decided(await engine().getMonetateExperienceForAddressScreen(screenName)),
      (answer, { onCallback }) => [
        A.getMonetateExperienceForAddressFormDone(pageExperiences.address(answer)),
        tell(onCallback, { status: true, message: 'success' }),
      ],
      (error, { onCallback }) => [
        A.getMonetateExperienceForAddressFormDone(new AddressPageMonetateExperienceDetails()),
        tell(onCallback, { status: false, message: error.message }),
        logs('Failed to fetch Simplified Area selector details', error),
      ],
    ),
  ),
  every(
    A.getExperienceForShippingPage,
    request(
      async ({ pageName }) => pageExperiences.shipping(await engine().getPageExperience(pageName)),
      ({ fodelUiVariantDetails: layout }, { onCallback }) => [
        A.getExperienceForShippingPageDone(layout ?? null),
        tell(onCallback, layout?.slotNodeId ?? ''),
      ],
      ({ message }, { onCallback }) => [A.getExperienceForShippingPageDone(null), tell(onCallback, message)],
    ),
  ),
];
