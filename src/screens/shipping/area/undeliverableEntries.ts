import type { Cart } from '#/features/cart/models/Cart';
import type { DeliveryEstimate } from '#/features/cart/models/DeliveryEstimate';
import type { Entries } from '#/features/cart/models/Entries';
import { eachLineOnce } from '#/features/cart/models/eachLineOnce';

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
  const others = listed.filter((entry) => !large.some((it) => it.entryNumber === entry.entryNumber));
  return eachLineOnce([...large, ...others]);
}
