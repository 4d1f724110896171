import type { TypedAddress } from '#/components/address/AddressFormProps';
import type { CollectorKeeper } from '#/components/delivery/CollectorContactForm';

/** What was typed and chosen for a cart, for when its shopper comes back from a look at the basket. */
interface Kept extends CollectorKeeper {
  typedAddress?: TypedAddress;
  /** The address that was tapped, by the default one of that time: a new default one counts again. */
  readonly insteadOf: Record<string, string>;
  /** The stores that were tapped, each after the default one of that time: any other default one counts again. */
  readonly tappedStores: (string | undefined)[];
  /** The store that shall not become the default one. */
  onceOnlyAt?: string;
  /** Home delivery was chosen last, and no place of collection. */
  wantsHome?: boolean;
  /** The area and the day for which same-day delivery was chosen. */
  sameDayFor?: string;
}

/** In memory only: no other shopper, country or order has that cart. */
const byCart = new Map<string, Kept>();

export function keptFor(cart = ''): Kept {
  const kept = byCart.get(cart) ?? { insteadOf: {}, tappedStores: [] };
  if (cart) byCart.set(cart, kept);
  return kept;
}
