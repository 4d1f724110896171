import { textOf } from '../data/countries';
import type { SandboxState } from '../state';
import type { Language } from '../storefront';
import { fateOf, progressOf } from './Fate';
import type { PlacedOrder } from './PlacedOrder';

const standings: Readonly<Record<string, readonly [status: string, words: string]>> = {
  Placed: ['CREATED', 'Placed|تم الطلب'],
  Processing: ['PROCESSING', 'Processing|قيد التجهيز'],
  Shipped: ['SHIPPED', 'Shipped|تم الشحن'],
  Delivered: ['COMPLETED', 'Delivered|تم التوصيل'],
  ReadyForCollection: ['READY_FOR_PICKUP', 'Ready for collection|جاهز للاستلام'],
  Collected: ['COMPLETED', 'Completed|منجز'],
  Cancelled: ['CANCELLED', 'Cancelled|تم الإلغاء'],
  Returned: ['RETURNED', 'Returned|عاد'],
  verifying: ['ON_VALIDATION', 'Verifying payment|جارٍ التحقق من الدفع'],
};

/** Where an order stands now, as a code and in words. */
export function standingOf(order: PlacedOrder, language: Language, state: SandboxState) {
  const progressStatus = progressOf(order, fateOf(order, state));
  const [status, words] = standings[order.status === 'ON_VALIDATION' ? 'verifying' : progressStatus];
  return { status, statusDisplay: textOf(words)[language], progressStatus };
}
