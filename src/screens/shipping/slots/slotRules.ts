import type { Delivery } from '#/features/shipping/models/Delivery';
import type { DeliverySlot } from '#/features/shipping/models/DeliverySlot';
import type { Slot } from '#/features/shipping/models/Slot';

/** Places in the list of days and in that day's windows; -1 for none. */
export interface SlotPick {
  readonly dateIndex: number;
  readonly timeIndex: number;
}

export const noPick: SlotPick = { dateIndex: -1, timeIndex: -1 };

/** What the shopper tapped or, before that, what the backend holds for the cart. */
export const pickInForce = (delivery: Delivery | undefined, tapped?: SlotPick): SlotPick =>
  tapped ??
  (delivery
    ? { dateIndex: delivery.selectedDeliveryDateSlotIndex, timeIndex: delivery.selectedDeliveryTimeSlotIndex }
    : noPick);

/** The first day stands for today and is never delivered on. */
export function pickedSlot(
  days: readonly DeliverySlot[],
  { dateIndex, timeIndex }: SlotPick,
): { readonly day?: DeliverySlot; readonly window?: Slot } {
  const day = dateIndex >= 1 ? days[dateIndex] : undefined;
  return { day, window: day?.slots[timeIndex] };
}

export const brandOf = (delivery: Delivery): string =>
  delivery.deliverySlots[0]?.concept || delivery.getVprtConcept;
