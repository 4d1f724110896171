import { ConfigHelper } from '#/config/ConfigHelper';
import { CartSelector } from '#/features/cart/CartSelector';
import { useModel } from '#/features/modelSelector';

/**
 * When the backend says that an order arrives: at the chosen address or, before one is known and for a collection,
 * anywhere. Empty where the storefront tells nothing but the basket's own estimate.
 */
export function useDeliveryMessage(anywhere: string, isCollected = false): string {
  const atAddress = useModel(CartSelector.getDeliveryEstimate)?.deliveryEstimateMessage?.trim();
  if (!ConfigHelper.getDeliveryDateChangeEnabled()) return '';
  return (!isCollected && atAddress) || anywhere.trim();
}
