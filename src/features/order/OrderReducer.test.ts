/*
 * Checks the order reducer, one of its selectors and how a history item reads its status. The
 * table rows replay actions on a state with a history and an open order, and name just the fields
 * that end up different. The order types are written out as text, so a changed type fails here
 * even when creators and reducer still agree.
 */
import { CommonActions } from '#/events/CommonActions';
import { ObjectMapper } from '#/utils/ObjectMapper';
import type { Action } from '../actionCreators';
import { OrderHistoryItem } from './models/OrderHistory';
import { OrderStatusType } from './models/OrderStatusType';
import { orderReducer } from './OrderReducer';
import { OrderSelector } from './OrderSelector';
import { initialOrderState as initial, type OrderState } from './OrderState';

/**
 * Six months of history and order 7 are on the screen, so there is something to keep, replace or
 * wipe.
 */
const shown: OrderState = {
  ...initial,
  orderHistory: { orderHistoryDataList: [], selectedMonthInterval: '6' },
  orderDetails: { code: '7' },
};
/**
 * This and `busy` return the whole object, because a row's changes replace top-level fields and
 * are not merged deeper.
 */
const error = (messages: Partial<OrderState['error']>) => ({ error: { ...initial.error, ...messages } });
const busy = (loaders: Partial<OrderState['loaders']>) => ({ loaders: { ...initial.loaders, ...loaders } });

// An empty object means that nothing remains in the end: a spinner went on and off again, or the
// answer was for order 8 while order 7 is open.
test.each<[string, readonly Action[], Partial<OrderState>]>([
  [
    'a failed history keeps the list and takes its message from the payload',
    [{ type: 'order/FETCH_ORDERS_HISTORY' }, { type: 'order/FETCH_ORDERS_HISTORY_FAILURE', payload: 'no' }],
    error({ orderHistory: 'no' }),
  ],
  [
    'the next history starts without the message and the empty mark of the last',
    [
      { type: 'order/FETCH_ORDERS_HISTORY_FAILURE', payload: 'no' },
      { type: 'order/FETCH_ORDERS_HISTORY_EMPTY', payload: true },
      { type: 'order/FETCH_ORDERS_HISTORY' },
    ],
    busy({ orderHistory: true }),
  ],
  [
    'the next order starts without the one before and its message',
    [{ type: 'order/FETCH_ORDER_DETAILS_FAILURE', error: 'no' }, { type: 'order/FETCH_ORDER_DETAILS' }],
    { orderDetails: null, ...busy({ orderDetails: true }) },
  ],
  [
    'a cancellation is on its way',
    [
      { type: 'order/FETCH_ORDER_DETAILS_FAILURE', error: 'no' },
      { type: 'order/CREATE_CANCEL_RETURN_FETCH' },
    ],
    busy({ cancelReturn: true }),
  ],
  [
    'a failed cancellation leaves the order on the screen, without a message',
    [
      { type: 'order/CREATE_CANCEL_RETURN_FETCH' },
      { type: 'order/CREATE_CANCEL_RETURN_FAILURE', error: 'no' },
    ],
    {},
  ],
  [
    'a cancelled order takes the place of the one before',
    [
      { type: 'order/CREATE_CANCEL_RETURN_FETCH' },
      { type: 'order/CREATE_CANCEL_RETURN_SUCCESS', payload: { code: '7', status: 'CANCELLED' } },
    ],
    { orderDetails: { code: '7', status: 'CANCELLED' } },
  ],
  [
    'the late answer about another order does not',
    [{ type: 'order/CREATE_CANCEL_RETURN_SUCCESS', payload: { code: '8' } }],
    {},
  ],
  [
    'a failed e-mail ends its spinner and keeps no message',
    [{ type: 'order/FETCH_RESEND' }, { type: 'order/FETCH_RESEND_FAILURE', error: 'no' }],
    {},
  ],
  ['a sign-out clears all', [CommonActions.resetUserState()], initial],
])('%s', (_, actions, changes) => {
  // For the sign-out, `initial` is spread last and overrides what `shown` had set.
  expect(actions.reduce(orderReducer, shown)).toEqual({ ...shown, ...changes });
});

test('without a failure there is an empty message, never none', () => {
  expect(OrderSelector.orderDetailsErrorMessage({ order: initial })).toBe('');
});

// Text that matches no known status, and no text at all, fall back to `Placed`.
test.each([
  ['DELIVERED', OrderStatusType.Delivered],
  ['verifying payment', OrderStatusType.OnValidation],
  ['تم الإلغاء', OrderStatusType.CancelledAr],
  ['On its way', OrderStatusType.Placed],
  [undefined, OrderStatusType.Placed],
])('the status "%s" counts as "%s"', (statusDisplay, expected) => {
  // `status` stays empty, so the result has to come from `statusDisplay`.
  const order = { code: '7', placed: '', status: '', statusDisplay };
  expect(ObjectMapper.deserialize(OrderHistoryItem, order).orderStatusType).toBe(expected);
});
