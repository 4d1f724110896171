import { endpoint } from '#/api/endpoint';
import { HybrisApiNames } from '#/http/HybrisApiNames';

const names = HybrisApiNames.orders;
const order = '/v2/{siteId}/{language}/users/{userId}/orders/{orderId}';

export const OrderRepository = {
  verifyOTP: endpoint('POST json', `${order}/otp`, names.verifyOTP),
  resendOTP: endpoint('GET', `${order}/otp`, names.resendOTP),
};
