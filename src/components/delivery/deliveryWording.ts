import { CartUtils } from '#/features/cart/CartUtils';
import { I18nService } from '#/i18n/I18nService';

export interface DeliveryFacts {
  /** The order holds scheduled items too. */
  isVPRT?: boolean;
  isSameDayDelivery?: boolean;
  isNextDayDelivery?: boolean;
  isGcc?: boolean;
  isCOD?: boolean;
  /** The estimate from which a range of days such as "2-4" is taken. */
  deliveryDescription: string;
  /** A finished sentence, or empty. */
  deliveryEstimateMessage: string;
}

const { t } = I18nService;

function sentenceOf({ deliveryEstimateMessage: message, ...order }: DeliveryFacts): string {
  if (order.isVPRT) return t('checkOut:restProduct') + (message && ` ${message}`);
  if (message) return message;
  if (order.isSameDayDelivery) return t('checkOut:sameDayDeliveryDescription');
  if (order.isNextDayDelivery) return t('checkOut:nextDayDeliveryDescription');
  return t(order.isGcc && order.isCOD ? 'checkOut:gccDelivery' : 'checkOut:yourProduct');
}

/** When an order arrives: the sentence and, where that is left open, the days that end it. */
export function deliveryWording(order: DeliveryFacts) {
  const { deliveryDescription: estimate } = order;
  const isStandard = !order.isSameDayDelivery && !order.isNextDayDelivery;
  const isOpen = isStandard && !order.deliveryEstimateMessage;
  const range = /\d+ ?- ?\d+/.exec(estimate)?.[0];
  // "Delivered by tomorrow" says it all.
  if (isOpen && !range && !order.isVPRT) return { isStandard, sentence: estimate, days: undefined };
  const days = isOpen ? CartUtils.withBusinessDays(range ?? estimate) : undefined;
  return { isStandard, sentence: sentenceOf(order), days };
}
