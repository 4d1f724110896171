import { AnalyticsActions } from '#/events/AnalyticsActions';
import { CartFailures } from '../cart/CartFailures';
import { CartRepository } from '../cart/CartRepository';
import { CartService } from '../cart/CartService';
import { isCardMode, paymentModes } from '../payment/paymentModes';
import { RecommendationActions } from '../recommendations/RecommendationActions';
import { every, shopperRequest, tell } from '../workflow';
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
  const answer = await OrderRepository.placeOrder({ ...request, data }).catch(afterSending);
  OrderService.handlePlaceOrderErrors(answer);
  // An empty answer reads as a model without errors.
  if (!answer.order.code && !answer.cartValidationResponse.authorizationResult.paymentStatus)
    throw new Unanswered();
  return answer;
}

export const placeOrderWorkflow = every(
  A.placeOrder,
  shopperRequest(
    place,
    (answer, { appliedVouchers, onCallback }) => [
      A.placeOrderSuccess(answer),
      AnalyticsActions.trackPayment({ order: answer.order, appliedVouchers }),
      RecommendationActions.getYouMayAlsoLikeProductsForThankYou(answer.order),
      tell(onCallback, {
        message: 'SUCCESS',
        status: true,
        authorizationResult: answer.cartValidationResponse.authorizationResult,
      }),
    ],
    (error, { onCallback }) => [
      A.placeOrderFailure(error.message),
      tell(onCallback, {
        message: error.message,
        status: false,
        ...(error instanceof Unanswered && { isUncertain: true }),
        ...(error instanceof NewTotal && { hasNewTotal: true }),
      }),
    ],
  ),
);
