import { type JsonRecord, ObjectMapper } from '#/utils/ObjectMapper';
import { modelSelector, selectModel } from '../modelSelector';
import { Nps } from './models/Nps';
import { OrderDetails } from './models/OrderDetails';
import { OrderHistory } from './models/OrderHistory';
import { OrderModel } from './models/OrderModel';
import type { OrderState } from './OrderState';

interface WithOrder {
  readonly order: OrderState;
}

const loading = (key: keyof OrderState['loaders']) => (state: WithOrder) => state.order.loaders[key];
const errorText = (key: keyof OrderState['error']) => (state: WithOrder) => state.order.error[key] ?? '';

function numberedDetails(stored: JsonRecord | null): OrderDetails | undefined {
  if (!stored) return undefined;
  const details = ObjectMapper.deserialize(OrderDetails, stored);
  for (const [position, entry] of details.entries.entries()) entry.entryIndex = position;
  return details;
}

/** Reads the `order` slice. Screens take the models through `useModel`. */
export const OrderSelector = {
  orderHistoryLoading: loading('orderHistory'),
  orderHistoryErrorMessage: errorText('orderHistory'),
  orderHistoryDataList: selectModel(OrderHistory, ({ order }: WithOrder) => order.orderHistory),
  orderHistoryEmpty: ({ order }: WithOrder) => order.empty.orderHistory,

  placeOrderLoading: loading('placeOrder'),
  placeOrderErrorMessage: errorText('placeOrder'),
  /** The code of the last basket for which an order went out, and was not refused. */
  sentCart: ({ order }: WithOrder) => order.sentCart,
  /** The answer to the last order placed. */
  orderData: selectModel(OrderModel, ({ order }: WithOrder) => order.order),

  orderDetailsLoading: loading('orderDetails'),
  orderDetailsErrorMessage: errorText('orderDetails'),
  orderDetailsData: modelSelector(({ order }: WithOrder) => order.orderDetails, numberedDetails),
  cancelReturnLoading: loading('cancelReturn'),

  npsRatingCategories: selectModel(Nps, ({ order }: WithOrder) => order.ratingCategories),
  resendGiftCardEmailLoading: loading('resendGiftCard'),
};
