import type { Cart } from '#/features/cart/models/Cart';
import type { DeliveryEstimate } from '#/features/cart/models/DeliveryEstimate';
import type { Entries } from '#/features/cart/models/Entries';

/** The large items where no slot can be had, then what the estimate lists; each line once. */
export function undeliverableEntries(
  isUnreachable: boolean,
  cart?: Cart,
  estimate?: DeliveryEstimate,
): Entries[] {
  const large = isUnreachable
    ? (cart?.cartEntries.filter(({ product }) => product.conceptDelivery) ?? [])
    : [];
  const listed = estimate?.outOfStockProducts.orderEntries ?? [];
  return [...large, ...listed.filter((entry) => !large.some((it) => it.entryNumber === entry.entryNumber))];
}
