/*
 * Sends promo codes, gift cards and donations to the backend and turns each answer into store
 * actions and an outcome for the asker. Codes and cards share one generator factory, `deduction`,
 * and supply only their call and the actions that follow it; the donation has a worker of its own.
 * Every change runs as a turn of `basketTurns`, and its answer passes through `basketTurns.whole`
 * and `CartService.cartRecord` before the store gets it. Loading the donation offer changes no
 * basket and takes no turn.
 */
import { inBody, siteCall } from '#/api/commerceCall';
import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { GAActions } from '#/events/GAActions';
import { GACustomDimensionKey } from '#/events/GACustomDimensionKey';
import { GACustomDimensionValue } from '#/events/GACustomDimensionValue';
import { GAEvents } from '#/events/GAEvents';
import { type JsonRecord, ObjectMapper } from '#/utils/ObjectMapper';
import type { Action } from '../../actionCreators';
import { UserSelector } from '../../user/UserSelector';
import {
  every,
  type Handler,
  read,
  request,
  run,
  shopperRequest,
  tell,
  type Work,
  waitForShopper,
} from '../../workflow';
import { basketTurns } from '../basketTurns';
import { CartActions as A } from '../CartActions';
import { CartRepository } from '../CartRepository';
import type {
  CartRequest,
  DonationChange,
  GiftCardRemoval,
  GiftCardUse,
  VoucherRequest,
} from '../CartRequests';
import { CartSelector } from '../CartSelector';
import { CartService } from '../CartService';
import { cartCall } from '../cartCall';
import { longestHold } from '../longestHold';
import { CartSteps } from './CartSteps';

const { failed, orFails, orStops, reloadAfter, succeeded } = CartSteps;

/**
 * The parts in which the code and card workers differ. `send` must reject when the change fails,
 * since only a throw leads to `refused`.
 */
interface Deduction<P> {
  readonly send: (request: P) => Promise<JsonRecord>;
  readonly done: (cart: JsonRecord, request: P) => readonly Action[];
  readonly refused: (message: string, request: P) => readonly Action[];
  /**
   * Told to the asker on success, and also compared with `deleted` to recognise a removal.
   */
  readonly message: string;
}

const added = 'successfully added';
/**
 * More than a text: `deduction` knows a removal by this value, so a removal with another message
 * would be reloaded as if it were an addition.
 */
const deleted = 'successfully deleted';

/**
 * Builds the worker for one kind of change. Success stores the basket and then tells the asker;
 * any error, from the call or from reading its answer, goes through `refused` instead.
 */
const deduction = <P extends CartRequest>({ send, done, refused, message }: Deduction<P>): Handler<P> =>
  function* (request) {
    try {
      // Sending and reading the answer share one turn, so no other turn can come between them.
      // `whole` sees the raw answer first, and `cartRecord` then gets the request as well, for the
      // basket's ids.
      const cart = yield* waitForShopper(
        basketTurns.run(async () => CartService.cartRecord(basketTurns.whole(await send(request)), request)),
      );
      // The store's actions come before the callback, so an asker that reads the total when told
      // finds the new one.
      yield* run([...done(cart, request), tell(request.onCallback, succeeded(message))]);
    } catch (error) {
      const outcome = failed(error as Error);
      yield* run([...refused(outcome.message, request), tell(request.onCallback, outcome)]);
      // The asker already has the outcome and need not wait for a reload. The flag marks a
      // removal, where a refusal can mean that the code or card is already gone, as when another
      // phone took it out.
      yield* reloadAfter(error, message === deleted);
    }
  };

/**
 * Describes the basket and the shopper for analytics. Without a basket in the store, only the
 * login status is set.
 */
function* setVoucherDimensions(): Work {
  const { yes, no, loggedIn, guest } = GACustomDimensionValue;
  const set = (key: string, value: string) => AnalyticsActions.setCustomDimension({ key, value });
  const cart = yield* read(CartSelector.getCart);
  const isLoggedIn = yield* read(UserSelector.isUserLoggedIn);
  yield* run([
    ...(cart ? [set(GACustomDimensionKey.promoApplied, cart.hasPromotionApplied ? yes : no)] : []),
    set(GACustomDimensionKey.checkoutLoginStatus, isLoggedIn ? loggedIn : guest),
  ]);
}

const voucherWorker = (steps: Deduction<VoucherRequest>): Handler<VoucherRequest> =>
  function* (request) {
    // Set before the change is sent, so the dimensions describe the basket as it was and are in
    // place when the result is tracked.
    yield* setVoucherDimensions();
    yield* deduction(steps)(request);
  };

const tracked = (eventAction: string, { voucherId }: VoucherRequest) =>
  AnalyticsActions.trackEvent({ event: GAEvents.cart, eventAction, eventLabel: voucherId });

const applyVouchersWorker = voucherWorker({
  // `voucherId` is split off so that `ids` holds only what names the basket; the code travels
  // among the call's parameters.
  send: async ({ voucherId, ...ids }) =>
    CartRepository.applyVouchers(await cartCall(ids, { fields: 'FULL', voucherId })),
  done: (cart, asked) => [A.applyVouchersSuccess(cart), tracked(GAActions.couponAppliedBasketSuccess, asked)],
  refused: (why, asked) => [A.applyVouchersFailure(why), tracked(GAActions.couponAppliedBasketFailed, asked)],
  message: added,
});

const deleteVouchersWorker = voucherWorker({
  // Here the code is `cartCall`'s third argument instead of one of its parameters. The tests send
  // '24/7' and '../entries/0' this way.
  send: async ({ voucherId, ...ids }) => CartRepository.deleteVoucher(await cartCall(ids, {}, { voucherId })),
  done: (cart, asked) => [
    A.deleteVouchersSuccess(cart),
    tracked(GAActions.couponRemovedBasketSuccess, asked),
  ],
  refused: (why, asked) => [
    A.deleteVouchersFailure(why),
    tracked(GAActions.couponRemovedBasketFailed, asked),
  ],
  message: deleted,
});

const applyGiftCardsWorker = deduction<GiftCardUse>({
  // The repository gives back a model, but `deduction` works on plain records, so the answer is
  // serialised again.
  send: async ({ data, ...ids }) =>
    ObjectMapper.serialize(await CartRepository.applyGiftCards({ ...(await cartCall(ids)), data })),
  // Unlike the promo code actions, the gift card ones take the basket wrapped in an object.
  done: (cart) => [A.applyGiftCardsSuccess({ cart })],
  refused: (why) => [A.applyGiftCardsFailure(why)],
  message: added,
});

const deleteGiftCardsWorker = deduction<GiftCardRemoval>({
  async send({ giftCardPId, ...ids }) {
    const call = inBody(await cartCall(ids, { giftCardPId }));
    return ObjectMapper.serialize(await CartRepository.deleteGiftCard(call));
  },
  done: (cart) => [A.deleteGiftCardsSuccess({ cart })],
  refused: (why) => [A.deleteGiftCardsFailure(why)],
  message: deleted,
});

/** The donation calls want the token in the query too. */
const donationCall = async () =>
  siteCall({ fields: 'DEFAULT', access_token: await HybrisAuthenticationService.getAccessToken() });

/**
 * An offer that cannot be read ends in the failure action, and the store then has no donation
 * details to show.
 */
const getCharityDonationWorker = request(
  async () => CartRepository.getCharityDonationRequest({ ...(await donationCall()), timeout: longestHold }),
  (partner) => [A.getCharityDonationSuccess(partner)],
  ({ message }) => [A.getCharityDonationFailure(message)],
);

/**
 * A donation names its basket only by `cartId`, so the ids for `cartRecord` are put together here.
 * Its callback is listed ahead of the store action, the reverse of `deduction`, and a failure asks
 * for no reload.
 */
function* updateCharityDonationWorker(change: DonationChange): Work {
  const { partnerPk, price, isSelected, isByApp, cartId, onCallback } = change;
  const known = yield* read(CartSelector.getCart);
  // The store's guid is used only if its basket is the one meant. For `cartId` '7' while the store
  // holds another basket or none, the ids become '7' and '7'.
  const ids = { cartId, guid: known?.code === cartId ? known.guid : cartId };
  yield* shopperRequest(
    () =>
      basketTurns.run(async () => {
        const data = { partnerPk, price, isSelected, cartId };
        // Changes queue behind this one, so a removal that the app makes by itself may hold its
        // turn only briefly. A shopper's tap sets no limit of its own here.
        const timeout = isByApp ? longestHold : undefined;
        const call = { ...(await donationCall()), data, timeout };
        // The donation's answer wraps the basket in `cart`; the wrapper is dropped before the
        // basket is read.
        const { cart } = await CartRepository.updateCharityDonation(call);
        return CartService.cartRecord(basketTurns.whole(cart), ids);
      }),
    (cart) => [tell(onCallback, succeeded()), A.updateCharityDonationSuccess(cart)],
    (error) => [tell(onCallback, failed(error)), A.updateCharityDonationFailure(error.message)],
  )(change);
}

/** What changes the basket's total besides its lines: promo codes, gift cards and a donation. */
export const totalWorkflow = [
  every(A.applyVouchers, orFails(applyVouchersWorker)),
  every(A.deleteVouchers, orFails(deleteVouchersWorker)),
  every(A.applyGiftCards, orFails(applyGiftCardsWorker)),
  every(A.deleteGiftCards, orFails(deleteGiftCardsWorker)),
  every(A.getCharityDonation, getCharityDonationWorker),
  every(A.updateCharityDonation, orStops(updateCharityDonationWorker)),
];
