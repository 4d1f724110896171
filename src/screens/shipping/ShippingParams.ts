import type { CollectionPlace } from './mode/CollectionPlace';

export interface ShippingParams {
  /** The basket has stored its shipping record already. Otherwise one product is bought right away. */
  readonly isFromBasket?: boolean;
  readonly isLoggedInFromCart?: boolean;
  /** Of the product that is bought right away. */
  readonly code?: string;
  readonly quantity?: number;
  /** Why the payment step sent the shopper back; shown once. */
  readonly errorMessageCode?: string;
  /** The place that the shopper confirmed on the map of pickup points. */
  readonly pickupPoint?: CollectionPlace;
}
