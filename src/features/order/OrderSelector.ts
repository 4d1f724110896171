import { selectModel } from '../modelSelector';
import { Nps } from './models/Nps';
import { OrderHistory } from './models/OrderHistory';
import { OrderModel } from './models/OrderModel';
import type { OrderState } from './OrderState';

interface WithOrder {
  readonly order: OrderState;
}

const loading = (key: keyof OrderState['loaders']) => (state: WithOrder) => state.order.loaders[key];
const errorText = (key: keyof OrderState['error']) => (state: WithOrder) => state.order.error[key] ?? '';

/** Reads the `order` slice. Screens take the models through `useModel`. */
export const OrderSelector = {
  orderHistoryLoading: loading('orderHistory'),
  orderHistoryErrorMessage: errorText('orderHistory'),
  orderHistoryDataList: selectModel(OrderHistory, ({ order }: WithOrder) => order.orderHistory),
  orderHistoryEmpty: ({ order }: WithOrder) => order.empty.orderHistory,

  placeOrderLoading: loading('placeOrder'),
  /** The answer to the last order placed. */
  orderData: selectModel(OrderModel, ({ order }: WithOrder) => order.order),

  orderDetailsLoading: loading('orderDetails'),
  orderDetailsErrorMessage: errorText('orderDetails'),
  cancelReturnLoading: loading('cancelReturn'),

  npsRatingCategories: selectModel(Nps, ({ order }: WithOrder) => order.ratingCategories),
  resendGiftCardEmailLoading: loading('resendGiftCard'),
};
