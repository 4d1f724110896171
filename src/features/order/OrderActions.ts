/*
 * Defines the creators for order history, placing, details, cancelling or returning, ratings and
 * the gift card e-mail, with the payload each request needs. Answers that carry data pass as
 * models. Failures carry text in `error`, except for the history, whose message travels as the
 * payload.
 */
import type { JsonRecord } from '#/utils/ObjectMapper';
import { bare, prepared, withError, withModel, withPayload } from '../actionCreators';
import type { Nps } from './models/Nps';
import type { OrderDetails } from './models/OrderDetails';
import type { OrderHistory } from './models/OrderHistory';
import type { OrderModel } from './models/OrderModel';
import { OrderActionTypes } from './OrderActionTypes';
import type { Placement } from './Placement';

const { ORDERS_HISTORY, PLACE_ORDER, ORDER_DETAILS, CREATE_CANCEL_RETURN } = OrderActionTypes;
const { RATING_CATEGORIES, NPS_RATING_SUBMIT, RESEND_GIFTCARD_EMAIL } = OrderActionTypes;

interface HistoryQuery {
  /**
   * Text even though it counts months: six months is `'6'`.
   */
  readonly currentPage: number;
  /** How many months back, as text. */
  readonly orderRefineCode: string;
  readonly pageSize: number;
}
interface WithSuccess {
  readonly onCallback?: (outcome: { readonly success: boolean }) => void;
}
interface DetailsRequest extends WithSuccess {
  readonly orderId: string;
}
/** Names a line by its number, a bundle by those of its items. */
export interface CancelReturnItem {
  /**
   * Text here, while the items of a bundle carry numbers, so `'3'` and `3` need a conversion
   * before they are compared.
   */
  readonly entryNumber?: string;
  /**
   * Null and absent are both allowed, so a reader has to handle either.
   */
  readonly bundles?: readonly { readonly entryNumber: number }[] | null;
}
/**
 * Builds on the details request, so the order's id and the callback come with it. The answer is a
 * whole order too, which the reducer matches by its code.
 */
export interface CancelOrReturn extends DetailsRequest {
  /**
   * One action serves both cases: true asks for a return, false for a cancellation.
   */
  readonly isReturn: boolean;
  /** Where a collected order is picked up again. */
  readonly addressId?: string;
  readonly data: { readonly returnCancelDataList: readonly CancelReturnItem[] };
}
interface Rating {
  readonly details: JsonRecord;
  /**
   * Gets a bare boolean, not the `{ success }` object that `WithSuccess` callbacks get.
   */
  readonly onCallback?: (isTaken: boolean) => void;
}
interface EmailRequest extends WithSuccess {
  readonly orderCode: string;
  readonly cartEntryNumber: string;
}

/**
 * `getOrderHistoryEmpty` takes no argument and carries `true`. `submitNPSDetails` has no success
 * or failure action beside it, so its callback is where a caller learns the outcome.
 */
export const OrderActions = {
  getOrderHistory: withPayload<HistoryQuery>(ORDERS_HISTORY.FETCH_ORDERS_HISTORY),
  getOrderHistorySuccess: withModel<OrderHistory>(ORDERS_HISTORY.FETCH_ORDERS_HISTORY_SUCCESS),
  getOrderHistoryFailure: withPayload<string>(ORDERS_HISTORY.FETCH_ORDERS_HISTORY_FAILURE),
  getOrderHistoryEmpty: prepared(ORDERS_HISTORY.FETCH_ORDERS_HISTORY_EMPTY, () => true),

  placeOrder: withPayload<Placement>(PLACE_ORDER.FETCH),
  /** The order of this basket goes out now: from here on it may have been placed. */
  placeOrderSent: withPayload<string>(PLACE_ORDER.SENT),
  placeOrderSuccess: withModel<OrderModel>(PLACE_ORDER.SUCCESS),
  placeOrderFailure: withError(PLACE_ORDER.FAILURE),

  getOrderDetails: withPayload<DetailsRequest>(ORDER_DETAILS.FETCH),
  getOrderDetailsSuccess: withModel<OrderDetails>(ORDER_DETAILS.SUCCESS),
  getOrderDetailsFailure: withError(ORDER_DETAILS.FAILURE),

  createCancelReturnForOrder: withPayload<CancelOrReturn>(CREATE_CANCEL_RETURN.FETCH),
  createCancelReturnForOrderSuccess: withModel<OrderDetails>(CREATE_CANCEL_RETURN.SUCCESS),
  createCancelReturnForOrderFailure: withError(CREATE_CANCEL_RETURN.FAILURE),

  getRatingCategories: bare(RATING_CATEGORIES.FETCH),
  getRatingCategoriesSuccess: withModel<Nps>(RATING_CATEGORIES.SUCCESS),
  getRatingCategoriesFailure: withError(RATING_CATEGORIES.FAILURE),
  submitNPSDetails: withPayload<Rating>(NPS_RATING_SUBMIT.FETCH),

  resendGiftCardActivationEmail: withPayload<EmailRequest>(RESEND_GIFTCARD_EMAIL.FETCH),
  resendGiftCardActivationEmailSuccess: bare(RESEND_GIFTCARD_EMAIL.SUCCESS),
  resendGiftCardActivationEmailFailure: withError(RESEND_GIFTCARD_EMAIL.FAILURE),
};

/**
 * The same function as the member above, so the reducer handles its actions alike.
 */
export const { getOrderHistory } = OrderActions;
