import type { ShippingDetails } from '#/features/shipping/models/ShippingDetails';
import type { Price } from '#/models/Price';

/** What collecting this cart at one of the partner's stations costs; none from the partner's threshold on. */
export function stationCharge({
  cart,
  collectionPointPartnerDetails: terms,
}: ShippingDetails): Price | undefined {
  const threshold = terms.freeDeliveryThreshold?.value ?? 0;
  const isFree = threshold > 0 && (cart?.subTotal?.value ?? 0) >= threshold;
  return isFree ? undefined : terms.collectionDeliveryCost;
}
