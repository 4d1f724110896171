import type { FastifyRequest } from 'fastify';
import { oneTimeCodes } from '../oneTimeCodes';
import { orderBook } from '../orders/orderBook';
import { sendOrderCode } from '../orders/sendOrderCode';
import { perCustomer } from '../perCustomer';
import { invalid } from '../refusal';
import type { Service } from '../service';

const mostTries = 3;
const mostResends = 3;

/** By the order's code. */
const counts = () => perCustomer(() => ({ tries: 0, resends: 0 }));

/** The code by which an order for cash on delivery is confirmed. */
export const commerce: Service = (app, state) => {
  const path = '/v2/:site/:language/users/:user/orders/:order/otp';
  const answer = (status: string) => ({ status, resendExpiryCounterInSeconds: 30 });

  function orderOf({ params, call }: FastifyRequest) {
    const { user, order: code } = params as Record<string, string>;
    const order = state.part(orderBook).find(user.toLowerCase(), code);
    if (call.input.country !== order.cart.country.toUpperCase())
      throw invalid('country', 'Not the country of this order');
    return { order, count: state.part(counts)(code) };
  }

  app.get(path, async (request) => {
    const { order, count } = orderOf(request);
    if (!order.awaitsCode) return answer('COD_ORDER_ALREADY_CONFIRMED');
    if (++count.resends > mostResends) return answer('COD_OTP_REQUEST_LIMIT_EXCEEDED');
    count.tries = 0;
    sendOrderCode(order);
    return answer('COD_OTP_SENT');
  });

  app.post(path, async (request) => {
    const { order, count } = orderOf(request);
    const { otp } = request.call.input;
    if (!order.awaitsCode) return answer('COD_ORDER_ALREADY_CONFIRMED');
    if (++count.tries > mostTries) return answer('COD_OTP_VERIFY_LIMIT_EXCEEDED');
    if (otp === oneTimeCodes.expired) return answer('EXPIRED_OTP_FOR_COD_CONFIRMATION');
    if (otp !== oneTimeCodes.right) return answer('WRONG_OTP_FOR_COD_CONFIRMATION');
    order.awaitsCode = false;
    return answer('COD_ORDER_CONFIRMED');
  });
};
