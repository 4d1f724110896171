import { AlertHelper } from '#/alerts/AlertHelper';
import { CommonService } from '#/api/CommonService';
import { StorageService } from '#/api/StorageService';
import { ANONYMOUS } from '#/api/UserTokenRecord';
import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { logger } from '#/utils/logger';
import { Turns } from '#/utils/Turns';
import { withDeadline } from '#/utils/withDeadline';
import type { Callback, Outcome } from '../../Outcome';
import { RecommendationActions } from '../../recommendations/RecommendationActions';
import {
  every,
  type Handler,
  inTurn,
  read,
  run,
  tell,
  type Work,
  wait,
  waitForShopper,
} from '../../workflow';
import { CartActions as A } from '../CartActions';
import { CartFailures } from '../CartFailures';
import { CartRepository } from '../CartRepository';
import type { CartCreation, CartFetch, CartIds, CartMerge } from '../CartRequests';
import { CartSelector } from '../CartSelector';
import { CartService } from '../CartService';
import { CartUtils } from '../CartUtils';
import { cartCall } from '../cartCall';
import { longestHold } from '../longestHold';
import type { Cart } from '../models/Cart';
import { CartSteps } from './CartSteps';

const { failed, mostRepeats, orFails, orStops, succeeded } = CartSteps;

const basic = () => ({ appId: ConfigHelper.getAppId(), fields: 'BASIC' });

/** Who the calls are made for decides, not the store: at sign-in the store hears of the customer later. */
async function shopper() {
  const pathParams = await CommonService.getUserBasePathParams();
  return { pathParams, isCustomer: pathParams.userId !== ANONYMOUS };
}
type Shopper = Awaited<ReturnType<typeof shopper>>;

/** Only this phone knows a guest's basket, so it is given up only when the backend has. */
async function keptGuestCart({ pathParams }: Shopper): Promise<Cart | undefined> {
  const kept = await CartUtils.getGuestCartId();
  if (!kept) return undefined;
  const ids = { cartId: kept.code, guid: kept.guid };
  try {
    return await CartRepository.getCart({ pathParams: { ...pathParams, ...ids }, params: basic() });
  } catch (error) {
    if (!CartFailures.isCartError(error)) throw error;
  }
}

async function openCart(who: Shopper): Promise<Cart> {
  const kept = who.isCustomer ? undefined : await keptGuestCart(who);
  if (kept) return kept;
  await StorageService.clearCart(who.isCustomer);
  return CartRepository.createCart({ pathParams: who.pathParams, params: basic() });
}

/** Moves the guest's goods into the customer's basket; nothing when there are none to move. */
async function mergeInto(guid: string): Promise<Cart | undefined> {
  const { pathParams, isCustomer } = await shopper();
  const guests = isCustomer && (await CartUtils.getGuestCartId());
  if (!guests) return undefined;
  // The backend's names for the two read the other way round.
  const data = { appId: ConfigHelper.getAppId(), oldCartId: guid, toMergeCartGuid: guests.guid };
  const merged = await CartRepository.mergeCart({ pathParams, data });
  await StorageService.clearCart(true);
  await CartUtils.removeGuestCartFromLocalStorage();
  return merged;
}

/** A proxy's 400 says nothing about the baskets. */
const isRefusedMerge = (error: unknown): boolean =>
  CartFailures.isBadRequest(error) && CartFailures.isBackendsNo(error);

/** Only the goods that were shown last are known. `held` has them after all where a merge lost but its answer. */
async function tellLostGoods(shown: Cart | undefined, held?: Cart): Promise<void> {
  if (StorageService.isBasketMergedElsewhere) return;
  const guests = await CartUtils.getGuestCartId();
  const isKnown = shown?.guid === guests?.guid && (shown?.isWhole ?? true);
  const came = held?.cartEntries.map(({ productCode }) => productCode) ?? [];
  // Gifts may go when other goods come.
  const isLost = shown?.cartEntries.some((line) => line.updateable && !came.includes(line.productCode));
  if (isKnown && !isLost) return;
  AlertHelper.error({ title: I18nService.t('checkOut:guestBasketLost') });
}

/** A guest's basket that the backend refuses is given up, or every fetch would offer it again. */
async function mergeLate(ids: CartIds, shown: Cart | undefined): Promise<void> {
  try {
    await mergeInto(ids.guid ?? '');
  } catch (error) {
    if (!isRefusedMerge(error)) throw error;
    await tellLostGoods(shown, await CartService.getCart(ids).catch(() => undefined));
    await CartUtils.removeGuestCartFromLocalStorage();
  }
}

function* createCartWorker({ onCallback, basketLogin = false, repeats = 0 }: CartCreation): Work {
  try {
    const who = yield* wait(shopper());
    const cart = yield* waitForShopper(openCart(who));
    const { code, guid } = cart;
    if (!code) {
      if (repeats >= mostRepeats) throw CartFailures.unusable();
      return yield* run([A.createCart({ onCallback, basketLogin, repeats: repeats + 1 })]);
    }
    yield* wait(StorageService.saveCart(code, guid));
    const mustMerge = yield* waitForShopper(CartUtils.isMergeCart(who.isCustomer, guid));
    yield* run([
      A.createCartSuccess(cart),
      mustMerge
        ? A.mergeCart({ cartId: guid, onCallback, basketLogin, repeats })
        : A.getCart({ cartId: code, guid, fields: 'BASIC', onCallback, repeats }),
    ]);
  } catch (error) {
    const outcome = failed(error as Error);
    const { message } = outcome;
    // The fetch or merge that led here is still counted as loading, and its screen needs the error.
    yield* run([tell(onCallback, outcome), A.createCartFailure(message), A.getCartFailure(message)]);
  }
}

function* mergeCartWorker({ cartId, onCallback, basketLogin = false, repeats = 0 }: CartMerge): Work {
  const beginAnew = A.createCart({ onCallback, basketLogin, repeats: repeats + 1 });
  try {
    const merged = yield* waitForShopper(mergeInto(cartId));
    if (!merged?.code) return yield* run([beginAnew]);
    yield* run([
      A.mergeCartSuccess(merged),
      tell(onCallback, succeeded()),
      A.getCart({ cartId: merged.code, fields: basketLogin ? 'DEFAULT' : 'BASIC', repeats }),
    ]);
  } catch (error) {
    const outcome = failed(error as Error);
    // After a breakdown the next fetch tries again.
    if (!isRefusedMerge(error) || CartFailures.isBreakdown(error) || repeats >= mostRepeats)
      return yield* run([tell(onCallback, outcome), A.mergeCartFailure(outcome.message)]);
    yield* wait(tellLostGoods(yield* read(CartSelector.getBasketData)));
    yield* wait(StorageService.clearCart(false));
    yield* run([beginAnew]);
  }
}

/** Gives up that basket, and makes a new one unless there is one already: soon, whatever becomes of the old one. */
function* deleteCartWorker(ids: CartIds): Work {
  const { isCustomer } = yield* wait(shopper());
  const deletion = cartCall(ids, { fields: 'FULL' }).then(CartRepository.deleteCart);
  yield* wait(withDeadline(deletion, longestHold).catch(({ message }: Error) => logger.info(message)));
  const held = yield* read(CartSelector.getCart);
  if (held && held.code !== ids.cartId) return;
  yield* wait(StorageService.clearCart(isCustomer));
  yield* run([A.createCart({})]);
}

/** Making, merging, fetching and deleting the basket. */
export function lifecycleWorkflow() {
  // Whatever writes the basket's ids takes turns: two at once would each make a basket, or merge twice.
  const turns = new Turns();
  const oneByOne =
    <P>(handler: Handler<P>): Handler<P> =>
    (payload) =>
      inTurn(turns, () => handler(payload));

  async function fetchCart(request: CartFetch, shown: Cart | undefined): Promise<Cart> {
    const { guid = '', fields } = request;
    // A merge that failed at sign-in is made up for, and stands in no fetch's way if it fails again.
    if (guid && (await CartUtils.isMergeCart((await shopper()).isCustomer, guid)))
      await turns.run(() => mergeLate(request, shown)).catch(logger.warn);
    return CartService.getCart(request, fields);
  }

  /** Who waits for the newest fetch: its own asker, and those whose fetches it took the place of. */
  let waiting: readonly (Callback | undefined)[] = [];

  function* getCartWorker(request: CartFetch): Work {
    const { repeats = 0 } = request;
    const askers = [...waiting, request.onCallback];
    waiting = askers;
    const onCallback = (outcome: Outcome) => {
      for (const asker of askers) tell(asker, outcome)();
    };

    let steps: Parameters<typeof run>[0];
    try {
      const cart = yield* waitForShopper(fetchCart(request, yield* read(CartSelector.getBasketData)));
      steps = [
        A.getCartSuccess(cart),
        RecommendationActions.getYouMayAlsoLikeProductsForBasket(cart.entries),
        tell(onCallback, succeeded()),
      ];
    } catch (error) {
      const outcome = failed(error as Error);
      steps =
        CartFailures.isCartError(error) && repeats < mostRepeats
          ? [A.createCart({ onCallback, repeats: repeats + 1 })]
          : [tell(onCallback, outcome), A.getCartFailure(outcome.message)];
    }
    if (waiting !== askers) return;
    waiting = [];
    yield* run(steps);
  }

  return [
    every(A.createCart, orStops(oneByOne(createCartWorker))),
    every(A.mergeCart, orStops(oneByOne(mergeCartWorker))),
    every(A.getCart, orFails(getCartWorker)),
    every(A.deleteCart, orStops(oneByOne(deleteCartWorker))),
  ];
}
