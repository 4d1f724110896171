/** An amount, or its text as the caller formatted it. */
export type PriceValue = number | string | null | undefined;

export const hasPrice = (price: PriceValue): price is number | string =>
  price !== undefined && price !== null && price !== '';

/** The two are compared as they come, so both must be numbers or both texts. */
export const isWasPriceShown = (price: PriceValue, wasPrice: PriceValue): boolean =>
  hasPrice(wasPrice) && Number(wasPrice) !== 0 && wasPrice !== price;
