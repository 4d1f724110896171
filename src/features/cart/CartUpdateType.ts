/** What an error of the basket asks of the payment step. */
export const CartUpdateType = {
  default: 0,
  refreshBilling: 1,
  navigateToBasketPage: 2,
  navigateToShippingPage: 3,
} as const;

export type CartUpdateType = (typeof CartUpdateType)[keyof typeof CartUpdateType];
