import { AnalyticsActions } from '#/events/AnalyticsActions';
import { StoreProviderService } from '#/events/StoreProviderService';
import { noConnectionText } from '#/http/noConnectionText';
import { CartActions } from '../cart/CartActions';
import { CartFailures } from '../cart/CartFailures';
import { CartRepository } from '../cart/CartRepository';
import { CartService } from '../cart/CartService';
import type { CartState } from '../cart/CartState';
import { isCardMode, paymentModes } from '../payment/paymentModes';
import { RecommendationActions } from '../recommendations/RecommendationActions';
import { every, read, run, shopper, tell, type Work, wait } from '../workflow';
import { OrderActions as A } from './OrderActions';
import { OrderRepository } from './OrderRepository';
import { OrderService } from './OrderService';
import type { Placement } from './Placement';

/** The order went out, and what came back does not tell what became of it. */
class Unanswered extends Error {}

/** The card has brought its bank's discount, or taken another's away. */
class NewTotal extends Error {}

/** A basket that is gone may have become an order by the press before. */
function beforeSending(error: Error): never {
  throw CartFailures.isCartError(error) ? new Unanswered(error.message) : error;
}

function afterSending(error: Error): never {
  if (CartFailures.isRefusal(error)) beforeSending(error);
  throw new Unanswered(error.message);
}

async function place(placement: Placement) {
  const { paymentMode, paymentInfoId = '', cvvNumber = '0', subscribeNewsLetter, shownTotal } = placement;
  const request = await OrderService.setPlaceOrderParams(placement);
  if (isCardMode(paymentMode)) {
    const card = await OrderService.setPostBillingSavedCardParams({ ...placement, paymentInfoId, cvvNumber });
    const { cart, cartValidationResponse } =
      await CartRepository.postBillingSavedCard(card).catch(beforeSending);
    CartService.handlePostBillingSavedCardErrors(cartValidationResponse);
    const isPriced = cart?.totalPrice.currencyIso && shownTotal !== undefined;
    if (isPriced && cart.totalPrice.value !== shownTotal) throw new NewTotal();
  }
  const cvv = isCardMode(paymentMode) || paymentMode === paymentModes.EMI ? cvvNumber : undefined;
  const data = { ...request.data, cvv, subscribeNewsLetter };
  // Once it is sent, a missing line no longer tells whether it arrived.
  if (!StoreProviderService.isNetworkConnected()) throw new Error(noConnectionText());
  const answer = await OrderRepository.placeOrder({ ...request, data }).catch(afterSending);
  OrderService.handlePlaceOrderErrors(answer);
  const { paymentStatus } = answer.cartValidationResponse.authorizationResult;
  // Neither an empty answer nor a word that the app does not know says that there is an order.
  if (!answer.order.code && !['SUCCESS', 'FORWARD'].includes(paymentStatus)) throw new Unanswered();
  return answer;
}

const checkout = ({ cart }: { readonly cart: CartState }) => cart.checkouts;

function* placeOrderWorker(placement: Placement): Work {
  const { appliedVouchers, onCallback, cartId, guid } = placement;
  const buyer = yield* read(shopper);
  const own = yield* read(checkout);
  try {
    const answer = yield* wait(place(placement));
    const { order } = answer;
    const { authorizationResult } = answer.cartValidationResponse;
    const placed = { message: 'SUCCESS', status: true };
    const tracked = AnalyticsActions.trackPayment({ order, appliedVouchers });
    const isSameBuyer = (yield* read(shopper)) === buyer;
    if (isSameBuyer && (yield* read(checkout)) === own)
      return yield* run([
        A.placeOrderSuccess(answer),
        tracked,
        RecommendationActions.getYouMayAlsoLikeProductsForThankYou(order),
        tell(onCallback, { ...placed, authorizationResult }),
      ]);
    // Whoever holds the phone now gets neither the buyer's bank page nor name and address. Nor does such a page come
    // between the steps of another checkout.
    if (authorizationResult.paymentStatus === 'FORWARD') throw new Error();
    yield* run([
      A.placeOrderFailure(''),
      tracked,
      ...(isSameBuyer ? [CartActions.deleteCart({ cartId, guid })] : []),
      tell(onCallback, { ...placed, strayOrderCode: order.code }),
    ]);
  } catch (error) {
    const { message } = error as Error;
    yield* run([
      A.placeOrderFailure(message),
      tell(onCallback, {
        message,
        status: false,
        ...(error instanceof Unanswered && { isUncertain: true }),
        ...(error instanceof NewTotal && { hasNewTotal: true }),
      }),
    ]);
  }
}

export const placeOrderWorkflow = every(A.placeOrder, placeOrderWorker);
