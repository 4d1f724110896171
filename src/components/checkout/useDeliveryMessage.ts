import { ConfigHelper } from '#/config/ConfigHelper';
import { CartSelector } from '#/features/cart/CartSelector';
import { useModel } from '#/features/modelSelector';

/**
 * When the backend says that an order arrives: at the chosen address or, before one is known, anywhere. Empty where the
 * storefront tells nothing but the basket's own estimate.
 */
export function useDeliveryMessage(anywhere: string): string {
  const atAddress = useModel(CartSelector.getDeliveryEstimate)?.deliveryEstimateMessage?.trim();
  return ConfigHelper.getDeliveryDateChangeEnabled() ? atAddress || anywhere.trim() : '';
}
