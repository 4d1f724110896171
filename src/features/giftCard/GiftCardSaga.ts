/*
 * Carries out the gift card requests and turns each outcome into a success or failure action. A
 * request passes through `handler`, which checks its needed field, runs the work and informs the
 * callback; the work reaches the repository through `send`. The basket in the slice links the
 * steps: adding opens one when needed, and an edit relies on it being there.
 */
import { put } from 'redux-saga/effects';
import { userCall } from '#/api/commerceCall';
import { CommonActionTypes } from '#/events/CommonActions';
import { technical } from '#/http/technicalTexts';
import type { Action } from '../actionCreators';
import type { Callback } from '../Outcome';
import { type Handler, latestUntil, read, run, tell, type Work, waitForShopper, watcher } from '../workflow';
import { GiftCardActions as A } from './GiftCardActions';
import { GiftCardRepository as Repository } from './GiftCardRepository';
import { GiftCardSelector } from './GiftCardSelector';

/** What is still on its way when the slice is emptied belongs to a purchase that has ended. */
const latest = latestUntil(CommonActionTypes.RESET_USER_STATE, CommonActionTypes.RESET_PRODUCT_STATE);

/**
 * `Path` types both the operation's request and the path given, so an endpoint and its fields are
 * checked against each other.
 */
function* send<Path extends object, Answer>(
  operation: (request: Awaited<ReturnType<typeof callOf<Path>>>) => Promise<Answer>,
  path: Path,
  data?: object,
): Work<Answer> {
  // The call is already under way when `waitForShopper` receives it.
  return yield* waitForShopper(callOf(path, data).then(operation));
}

async function callOf<Path extends object>(path: Path, data?: object) {
  return { ...(await userCall({ fields: 'FULL' }, path)), data };
}

/** `work` ends with the success action. A request that lacks the field it `needs` is refused, and nobody is told. */
const handler = <P extends { readonly callback?: Callback } | undefined>(
  failure: (message: string) => Action,
  work: (request: P) => Work<Action>,
  needs?: readonly [field: keyof NonNullable<P>, api: string],
): Handler<P> =>
  function* (request) {
    // `Object(undefined)` is an empty object, so a request without a payload is refused instead of
    // throwing here.
    if (needs && !Object(request)[needs[0]])
      return yield* run([failure(technical(`payload issue in ${needs[1]} api`))]);
    try {
      // `work` must end before this array is built, so when it throws neither the success action
      // nor the good news to the callback goes out.
      yield* run([yield* work(request), tell(request?.callback, { status: true, message: '' })]);
    } catch (error) {
      const { message } = error as Error;
      yield* run([failure(message), tell(request?.callback, { status: false, message })]);
    }
  };

export const watchGiftCard = watcher(
  latest(
    A.fetchGiftCardDetails,
    handler(
      A.fetchGiftCardDetailFailure,
      function* ({ productCode }) {
        return A.fetchGiftCardDetailSuccess(yield* send(Repository.giftCardDetail, { productCode }));
      },
      ['productCode', 'fetch details'],
    ),
  ),
  latest(
    A.initializeGiftCart,
    handler(A.initializeGiftCartFailure, function* () {
      // No field is needed, as the basket's id comes only with the answer.
      return A.initializeGiftCartSuccess(yield* send(Repository.initGiftCardCart, {}));
    }),
  ),
  latest(
    A.fetchGiftCardDenominations,
    handler(
      A.fetchGiftCardDenominationFailure,
      function* ({ productCode }) {
        return A.fetchGiftCardDenominationSuccess(yield* send(Repository.fetchDenomination, { productCode }));
      },
      ['productCode', 'denomination'],
    ),
  ),
  latest(
    A.fetchGiftCardList,
    handler(
      A.fetchGiftCardListFailure,
      function* ({ cartId }) {
        return A.fetchGiftCardListSuccess(yield* send(Repository.giftCardList, { cartId }));
      },
      ['cartId', 'list'],
    ),
  ),
  latest(
    A.addGiftCard,
    handler(
      A.addGiftCardFailure,
      function* ({ data, initialCard }) {
        let cart = yield* read(GiftCardSelector.giftCardCart);
        // With no basket, a card of 50 opens one and a following 100 joins it; a 500 with
        // `initialCard` opens another.
        if (!cart || initialCard) {
          // If this throws, the store keeps its old basket and the error is filed under
          // `addGiftCard`, not `cart`.
          cart = yield* send(Repository.initGiftCardCart, {});
          // Without the request's action, which would take the amounts away.
          yield put(A.initializeGiftCartSuccess(cart));
        }
        // The new basket is stored by now, so after a refused card the next one without
        // `initialCard` goes into it.
        yield* send(Repository.addGiftCard, { cartId: cart.cartId }, data);
        return A.addGiftCardSuccess();
      },
      ['data', 'add'],
    ),
  ),
  latest(
    A.updateGiftCard,
    handler(
      A.updateGiftCardFailure,
      function* ({ data, cartEntryNumber }) {
        const cart = yield* read(GiftCardSelector.giftCardCart);
        // The error has no text, so the failure stores an empty message and only the callback's
        // `status: false` shows that the edit failed.
        if (!cart) throw new Error();
        yield* send(Repository.updateGiftCard, { cartId: cart.cartId, cartEntryNumber }, data);
        return A.updateGiftCardSuccess();
      },
      ['data', 'update'],
    ),
  ),
  latest(
    A.deleteGiftCard,
    handler(
      A.deleteGiftCardFailure,
      function* ({ cartId, cartEntryNumber }) {
        // Entry 0 is valid, which is why `cartId` is the field checked for presence.
        yield* send(Repository.deleteGiftCard, { cartId, cartEntryNumber });
        return A.deleteGiftCardSuccess();
      },
      ['cartId', 'delete'],
    ),
  ),
);
