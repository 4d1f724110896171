/*
 * Folds order actions into the history, the open order, the placed order and the rating
 * categories, along with their loading flags and messages. A cancellation or return writes to the
 * same `orderDetails` as the details request, so the two are kept apart by the order's code.
 */
import { CommonActionTypes } from '#/events/CommonActions';
import { slice } from '../slice';
import { OrderActions as A } from './OrderActions';
import { initialOrderState, type OrderState } from './OrderState';

/**
 * `clears` wipes a message, while `empties` wipes the value itself.
 */
const { starts, ends, clears, stores, empties, resets, on, operation, reducer } = slice(initialOrderState);

/**
 * The mark has to go at each new fetch, or one empty answer would still count for the next period.
 */
const marksEmpty = (orderHistory: boolean) => (state: OrderState) => ({ ...state, empty: { orderHistory } });

/**
 * Several handlers may answer one action. A cancellation's success ends its spinner in any case,
 * then replaces the order if the codes match: 7 replaces 7, 8 leaves 7 alone.
 */
export const orderReducer = reducer([
  operation(
    'orderHistory',
    A.getOrderHistory,
    A.getOrderHistorySuccess,
    A.getOrderHistoryFailure,
    stores('orderHistory'),
  ),
  on(A.getOrderHistory, marksEmpty(false)),
  on(A.getOrderHistoryEmpty, marksEmpty(true)),

  operation('placeOrder', A.placeOrder, A.placeOrderSuccess, A.placeOrderFailure, stores('order')),
  on(A.placeOrderSent, stores('sentCart')),

  operation(
    'orderDetails',
    A.getOrderDetails,
    A.getOrderDetailsSuccess,
    A.getOrderDetailsFailure,
    stores('orderDetails'),
  ),
  // Another page may have left its order.
  on(A.getOrderDetails, empties('orderDetails')),
  on(A.createCancelReturnForOrder, starts('cancelReturn'), clears('orderDetails')),
  on(A.createCancelReturnForOrderSuccess, ends('cancelReturn')),
  // The shopper may have gone on to another order meanwhile.
  on(A.createCancelReturnForOrderSuccess, (state, order) =>
    state.orderDetails?.code === order.code ? { ...state, orderDetails: order } : state,
  ),
  // Its message would take the place of the order on the screen.
  on(A.createCancelReturnForOrderFailure, ends('cancelReturn'), clears('orderDetails')),

  operation(
    'ratingCategories',
    A.getRatingCategories,
    A.getRatingCategoriesSuccess,
    A.getRatingCategoriesFailure,
    stores('ratingCategories'),
  ),
  on(A.resendGiftCardActivationEmail, starts('resendGiftCard')),
  on(
    [A.resendGiftCardActivationEmailSuccess, A.resendGiftCardActivationEmailFailure],
    ends('resendGiftCard'),
  ),
  on(CommonActionTypes.RESET_USER_STATE, resets),
]);
