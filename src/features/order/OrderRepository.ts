import { endpoint, modelOf, record } from '#/api/endpoint';
import { HybrisApiNames } from '#/http/HybrisApiNames';
import { Nps } from './models/Nps';
import { OrderDetails } from './models/OrderDetails';
import { OrderHistory } from './models/OrderHistory';
import { OrderModel } from './models/OrderModel';

const names = HybrisApiNames.orders;
const user = '/v2/{siteId}/{language}/users/{userId}';
const order = `${user}/orders/{orderId}` as const;
const nps = '/v2/{siteId}/{language}/nps';

/** An answer without anything in it, an empty list too, is an order with nothing but defaults. */
const details = (answer: unknown) =>
  modelOf(OrderDetails)(Object.keys(answer ?? {}).length > 0 ? answer : {});

/** A refusal may come within an answer that looks well, and one without the order says nothing. */
function changedDetails(answer: unknown) {
  const { code, errors, returnCancelResponse } = (answer ?? {}) as {
    readonly code?: string;
    readonly errors?: unknown;
    readonly returnCancelResponse?: { readonly success?: boolean };
  };
  if (!code || errors || returnCancelResponse?.success === false)
    throw new Error('The cancellation or return was not confirmed');
  return details(answer);
}

export const OrderRepository = {
  placeOrder: endpoint('POST json', `${user}/placeorder`, names.placeOrder, modelOf(OrderModel)),
  getOrderHistory: endpoint(
    'GET',
    `${user}/orders/refineOrders`,
    names.getOrderHistory,
    modelOf(OrderHistory),
  ),
  getOrderDetails: endpoint('GET', order, names.getOrderDetails, details),
  createCancelReturnForOrder: endpoint(
    'POST json',
    `${order}/createCancelReturn`,
    names.createCancelReturnForOrder,
    changedDetails,
  ),
  resendGiftCardActivationEmail: endpoint(
    'GET',
    '/v3/{siteId}/{language}/users/{userId}/order/{orderCode}/resendActivationEmail/{cartEntryNumber}',
    names.resendActivationEmail,
    record,
  ),
  getRatingCategories: endpoint(
    'GET',
    `${nps}/getrating`,
    HybrisApiNames.nps.getRatingCategories,
    modelOf(Nps),
  ),
  submitNPSRating: endpoint('POST json', `${nps}/captureRating`, HybrisApiNames.nps.submitNpsRating, record),
  verifyOTP: endpoint('POST json', `${order}/otp`, names.verifyOTP),
  resendOTP: endpoint('GET', `${order}/otp`, names.resendOTP),
};
