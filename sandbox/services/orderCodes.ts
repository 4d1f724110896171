import type { FastifyRequest } from 'fastify';
import { oneTimeCodes } from '../oneTimeCodes';
import { fateOf, isGivenUp } from '../orders/Fate';
import { orderNamed } from '../orders/ordersOf';
import { sendOrderCode } from '../orders/sendOrderCode';
import { perCustomer } from '../perCustomer';
import type { Service } from '../service';

const secondsToNextCode = 30;
const mostTries = 3;
const mostCodes = 5;

/** How many codes each order has had (the first comes with the order) and how many wrong ones were typed in. */
const counts = () => perCustomer(() => ({ codes: 1, tries: 0 }));

export const commerce: Service = (app, state) => {
  const path = '/v2/:site/:language/users/:user/orders/:code/otp';
  const answer = (status: string) => ({ status, resendExpiryCounterInSeconds: secondsToNextCode });
  function confirmationOf(request: FastifyRequest) {
    const order = orderNamed(request, state);
    return { order, count: state.part(counts)(order.code), isOff: isGivenUp(order, fateOf(order, state)) };
  }

  app.get(path, async (request) => {
    const { order, count, isOff } = confirmationOf(request);
    if (isOff) return answer('COD_CONFIRMATION_THROUGH_OTP_IS_DISABLE');
    if (!order.awaitsCode) return answer('COD_ORDER_ALREADY_CONFIRMED');
    if (count.codes >= mostCodes) return answer('COD_OTP_REQUEST_LIMIT_EXCEEDED');
    Object.assign(count, { codes: count.codes + 1, tries: 0 });
    sendOrderCode(order);
    return answer('COD_OTP_SENT');
  });

  app.post(path, async (request) => {
    const { order, count, isOff } = confirmationOf(request);
    const { otp } = request.call.input;
    if (isOff) return answer('COD_CONFIRMATION_THROUGH_OTP_IS_DISABLE');
    if (!order.awaitsCode) return answer('COD_ORDER_ALREADY_CONFIRMED');
    if (++count.tries > mostTries) return answer('COD_OTP_VERIFY_LIMIT_EXCEEDED');
    if (otp === oneTimeCodes.expired) return answer('EXPIRED_OTP_FOR_COD_CONFIRMATION');
    if (otp !== oneTimeCodes.right) return answer('WRONG_OTP_FOR_COD_CONFIRMATION');
    order.awaitsCode = false;
    return answer('COD_ORDER_CONFIRMED');
  });
};
