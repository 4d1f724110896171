import { deliveryWording } from '#/components/delivery/deliveryWording';
import { ConfigHelper } from '#/config/ConfigHelper';
import { CartUtils } from '#/features/cart/CartUtils';
import type { OrderModel } from '#/features/order/models/OrderModel';
import { I18nService } from '#/i18n/I18nService';
import type { Confirmation } from '../useConfirmation';

const oneBusinessDay = () => I18nService.t('checkOut:genericBusinessDays', { estimate: 1 });

/** "2-4 business days"; "Pickup in 2-4 business days" is a sentence already. */
const isNumberOfDays = (text: string) => /^\s*\u2068?\d+ ?- ?\d+/.test(text) || text === oneBusinessDay();

/** When the order arrives: as an estimate of days, as a finished sentence, and as the line under a cash order's code. */
export function deliveryPromise(answer: OrderModel, paid: Confirmation['paid']) {
  const { order } = answer;
  const isMixed = !answer.isScheduledWhole;
  const ofRegion = CartUtils.isGCCOrder() ? order.regionDeliveryEstimate : order.pincodeDeliveryEstimate;
  const estimate = CartUtils.estimateInForce(
    ofRegion || inWords(paid.billed?.deliveryEstimate ?? '', answer.isVPRT),
  );
  const told = order.isReestimated
    ? CartUtils.withBusinessDays(estimate)
    : inWords(paid.estimate?.deliveryEstimateMessage || answer.deliveryEstimateMessage, answer.isVPRT);
  // It is the standard delivery's.
  const message = ConfigHelper.getDeliveryDateChangeEnabled() && !order.samedayDeliveryOrder ? told : '';
  return {
    estimate,
    message,
    cashLine: answer.isVPRT
      ? aboutTheRest(estimate, message)
      : asSentence(message.trim() ? message : estimate),
    isMixed,
    showsCashLine: isMixed && !order.isNextDay && !order.samedayDeliveryOrder,
  };
}

/** It may come as a code, as it does in the summaries of the steps before. */
function inWords(told: string, isRestOfOrder: boolean): string {
  // "The rest of your products should arrive within" asks for a number of days.
  if (isRestOfOrder && told.includes('nextday')) return oneBusinessDay();
  return CartUtils.getPrefixDeliveryEstimate(told);
}

/** As an order reads that waits for no code: the slot's day stands above. */
function aboutTheRest(estimate: string, message: string): string {
  const { sentence, days = '' } = deliveryWording({
    isVPRT: true,
    deliveryDescription: estimate,
    deliveryEstimateMessage: CartUtils.withBusinessDays(message.trim()),
  });
  return sentence + days;
}

function asSentence(text: string): string {
  if (!isNumberOfDays(text)) return text;
  return I18nService.t('checkOut:yourProduct') + CartUtils.withBusinessDays(text);
}
