import { BuyNow } from '#/features/cart/models/BuyNow';
import type { ShippingDetails } from '#/features/shipping/models/ShippingDetails';

export type ShippingRecord = ShippingDetails | BuyNow;

/** The cart's side of a record: "buy now" keeps it one level down. */
export const pageOf = (record: ShippingRecord): ShippingDetails =>
  record instanceof BuyNow ? record.tvgBillingPageData : record;
