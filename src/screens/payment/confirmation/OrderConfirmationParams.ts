import type { CartIds } from '#/features/cart/CartRequests';

/** The order itself is the one placed last: `OrderSelector.orderData`. */
export interface OrderConfirmationParams {
  /** Otherwise from "buy now", which leaves the basket alone. */
  readonly isFromBasket?: boolean;
  readonly fromGiftCard?: boolean;
  readonly isLoggedInFromCart?: boolean;
  /** The cart that has become the order. */
  readonly paid?: CartIds;
}
