import { ABTestSlotNode } from '#/features/recommendations/ABTestSlotNode';
import { ShippingType } from '#/features/shipping/models/ShippingType';
import { type CollectionPlace, isBrandStore } from './CollectionPlace';

/** Only the three-tab layout tells pickup points from stores; in the others "store" stands for both. */
export type Mode = 'home' | 'store' | 'pickUp';
export type Layout = 'ios' | 'android' | 'threeTab' | 'twoTab';

export interface Offer {
  readonly hasStores: boolean;
  readonly hasPickUpPoints: boolean;
}

export const offersCollection = ({ hasStores, hasPickUpPoints }: Offer) => hasStores || hasPickUpPoints;

export function layoutOf({ hasPickUpPoints }: Offer, slotNodeId: string, isIOS: boolean): Layout {
  if (hasPickUpPoints && slotNodeId === ABTestSlotNode.FODEL_UI_VARIANT_1) return 'threeTab';
  if (hasPickUpPoints && slotNodeId === ABTestSlotNode.FODEL_UI_VARIANT_2) return 'twoTab';
  return isIOS ? 'ios' : 'android';
}

/** Before the shopper has chosen. Android's radios begin empty unless there is a default store. */
export function openingMode(layout: Layout, offer: Offer, hasDefaultStore: boolean): Mode | undefined {
  if (layout === 'android') return hasDefaultStore ? 'store' : undefined;
  return offersCollection(offer) ? 'store' : 'home';
}

/** What the map of pickup points shows. */
export function shippingTypeOf(layout: Layout, mode?: Mode): ShippingType {
  if (layout !== 'threeTab' || mode === 'home') return ShippingType.Mixed;
  return mode === 'pickUp' ? ShippingType.Fodel : ShippingType.Cnc;
}

export type CollectionPanelName =
  'storeSelection' | 'finder' | 'chosenPoint' | 'storeInvitation' | 'pickUpInvitation' | 'bannerInvitation';

/** What a tab of collection holds. A chosen point shows only under the tab of its kind. */
export function collectionPanelOf(
  layout: Layout,
  mode: Mode | undefined,
  { hasPickUpPoints }: Offer,
  point?: CollectionPlace,
): CollectionPanelName {
  if (!hasPickUpPoints) return 'storeSelection';
  if (layout !== 'threeTab')
    return point ? 'chosenPoint' : layout === 'twoTab' ? 'bannerInvitation' : 'finder';
  const wantsStore = mode !== 'pickUp';
  if (point && isBrandStore(point) === wantsStore) return 'chosenPoint';
  return wantsStore ? 'storeInvitation' : 'pickUpInvitation';
}
