import type { OrderDetails } from '#/features/order/models/OrderDetails';
import type { Locale } from '#/i18n/Locale';

/** What most blocks of an order's screen are drawn from. */
export interface OrderFacts {
  readonly order: OrderDetails;
  readonly locale: Locale;
}
