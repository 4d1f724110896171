import { endpoint, modelOf } from '#/api/endpoint';
import { HybrisApiNames } from '#/http/HybrisApiNames';
import { OrderModel } from './models/OrderModel';

const names = HybrisApiNames.orders;
const user = '/v2/{siteId}/{language}/users/{userId}';
const order = `${user}/orders/{orderId}` as const;

export const OrderRepository = {
  placeOrder: endpoint('POST json', `${user}/placeorder`, names.placeOrder, modelOf(OrderModel)),
  verifyOTP: endpoint('POST json', `${order}/otp`, names.verifyOTP),
  resendOTP: endpoint('GET', `${order}/otp`, names.resendOTP),
};
