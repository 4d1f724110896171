import type { Address } from '#/models/Address';

interface Opening {
  readonly isIOS: boolean;
  readonly isFromBasket: boolean;
  readonly isCollectionOffered: boolean;
  readonly hasScheduledItems: boolean;
}

/** Whether an address is chosen before the shopper has asked for home delivery. */
export const opensWithAddress = ({ isIOS, isFromBasket, isCollectionOffered, hasScheduledItems }: Opening) =>
  isFromBasket ? !isIOS && !isCollectionOffered : isIOS && hasScheduledItems;

/** The one that needs no tap: the last one tapped for this cart, or else the default one, listed anywhere. */
export const usualAddress = (saved: readonly Address[], lastId?: string): Address | undefined =>
  saved.find(({ id }) => id === lastId) ?? saved.find(({ isDefaultAddress }) => isDefaultAddress) ?? saved[0];

interface List {
  readonly saved: readonly Address[];
  readonly tappedId?: string;
  /** Tapped on an earlier visit to the step. */
  readonly lastId?: string;
  readonly takesUsual: boolean;
}

/** The one address that is shown as chosen, asked about and billed. */
export function chosenAddress({ saved, tappedId, lastId, takesUsual }: List): Address | undefined {
  if (tappedId !== undefined) return saved.find(({ id }) => id === tappedId);
  return takesUsual ? usualAddress(saved, lastId) : undefined;
}
