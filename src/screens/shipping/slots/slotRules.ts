import type { Delivery } from '#/features/shipping/models/Delivery';
import type { DeliverySlot } from '#/features/shipping/models/DeliverySlot';
import type { Slot } from '#/features/shipping/models/Slot';

/** Places in the list of days and in that day's windows; -1 for none. */
export interface SlotPick {
  readonly dateIndex: number;
  readonly timeIndex: number;
}

export const noPick: SlotPick = { dateIndex: -1, timeIndex: -1 };

/** A day, and perhaps a window, as they were offered when the shopper tapped them. */
export interface Tapped {
  readonly day?: DeliverySlot;
  readonly window?: Slot;
}

/** What the shopper tapped, as long as it is on offer, or, before that, what the backend holds for the cart. */
export function pickInForce(delivery: Delivery | undefined, tapped?: Tapped): SlotPick {
  if (!delivery) return noPick;
  if (!tapped)
    return {
      dateIndex: delivery.selectedDeliveryDateSlotIndex,
      timeIndex: delivery.selectedDeliveryTimeSlotIndex,
    };
  const { day, window } = tapped;
  const dateIndex = delivery.days.findIndex(
    ({ date, deliveryPriority }) => date === day?.date && deliveryPriority === day.deliveryPriority,
  );
  const windows = delivery.days[dateIndex]?.slots ?? [];
  return {
    dateIndex,
    timeIndex: windows.findIndex(({ id, slotNo }) => id === window?.id && slotNo === window.slotNo),
  };
}

/** Nothing is delivered on a day without windows, such as today. */
export function pickedSlot(days: readonly DeliverySlot[], { dateIndex, timeIndex }: SlotPick): Tapped {
  const day = days[dateIndex];
  return day?.slots.length ? { day, window: day.slots[timeIndex] } : {};
}

export const brandOf = (delivery: Delivery): string =>
  delivery.deliverySlots[0]?.concept || delivery.getVprtConcept;
