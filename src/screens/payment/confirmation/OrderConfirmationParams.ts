/** The order itself lies in the store: `OrderSelector.orderData`. */
export interface OrderConfirmationParams {
  /** Otherwise from "buy now", which leaves the basket alone. */
  readonly isFromBasket?: boolean;
  readonly fromGiftCard?: boolean;
  readonly isLoggedInFromCart?: boolean;
}
