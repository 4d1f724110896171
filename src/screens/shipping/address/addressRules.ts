import type { Address } from '#/models/Address';

interface Opening {
  readonly isIOS: boolean;
  readonly isFromBasket: boolean;
  readonly isCollectionOffered: boolean;
  readonly hasScheduledItems: boolean;
}

/** Whether the first saved address is chosen before the shopper has asked for home delivery. */
export const opensOnFirstAddress = ({
  isIOS,
  isFromBasket,
  isCollectionOffered,
  hasScheduledItems,
}: Opening) => (isFromBasket ? !isIOS && !isCollectionOffered : isIOS && hasScheduledItems);

interface List {
  readonly listed: readonly Address[];
  readonly tappedId?: string;
  readonly takesFirst: boolean;
  readonly takesDefault: boolean;
}

/** The one address that is shown as chosen, asked about and billed. One that is not listed is never chosen. */
export function chosenAddress({ listed, tappedId, takesFirst, takesDefault }: List): Address | undefined {
  if (tappedId !== undefined) return listed.find(({ id }) => id === tappedId);
  if (takesFirst) return listed[0];
  return takesDefault ? listed.find(({ isDefaultAddress }) => isDefaultAddress) : undefined;
}
