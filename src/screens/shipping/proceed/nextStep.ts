import type { CollectionRecord, Collector, HandOff } from '#/features/shipping/HandOff';
import { Slot } from '#/features/shipping/models/Slot';
import type { Address } from '#/models/Address';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { type CollectionPlace, isBrandStore, placeFacts } from '../mode/CollectionPlace';
import type { ShippingRecord } from '../record/ShippingRecord';
import { brandOf, pickedSlot, type SlotPick } from '../slots/slotRules';

export interface Choices {
  readonly code: string;
  readonly record: ShippingRecord;
  readonly collection?: CollectionRecord;
  readonly address?: Address;
  /** The address is in no address book. */
  readonly isTyped?: boolean;
  /** The record tells of no slots in its area yet, or still of another's. */
  readonly isUnanswered?: boolean;
  readonly pick: SlotPick;
  readonly isSameDay: boolean;
}

type Obstacle = `checkOut:selectDelivery${'Address' | 'Date' | 'Time'}`;
type Step = { readonly obstacle: Obstacle; readonly handOff?: never } | { readonly handOff: HandOff };

/** The first thing that is missing, or all that the billing call and the payment step need. */
export function nextStep({ code, record, collection, address, pick, ...choices }: Choices): Step {
  const base = { code, isReschedule: false, isSelfAssembly: false, samedayDeliverySelected: false };
  if (collection) {
    // Large items need assembly then, whether or not a slot could have brought them.
    const isSelfAssembly = record.isHaveVprt;
    return { handOff: { ...base, isClickCollect: true, clickCollectStore: collection, isSelfAssembly } };
  }
  if (!address) return { obstacle: 'checkOut:selectDeliveryAddress' };

  // The area may offer slots, also for the goods of an offer.
  if (choices.isUnanswered && record.isHaveVprt) return { obstacle: 'checkOut:selectDeliveryDate' };

  const { needsSlot } = record;
  const home = { ...base, samedayDeliverySelected: choices.isSameDay };
  const { latitude, longitude } = address.area;
  const destination = {
    ...ObjectMapper.serialize(address),
    ...((needsSlot || choices.isTyped) && { latitude, longitude }),
  };
  if (!needsSlot) return { handOff: { ...home, isClickCollect: false, address: destination } };

  const delivery = record.tvgDeliveryData;
  const { day, window } = delivery.needsNoSlot ? {} : pickedSlot(delivery.days, pick);
  if (!delivery.needsNoSlot && !window)
    return { obstacle: day ? 'checkOut:selectDeliveryTime' : 'checkOut:selectDeliveryDate' };
  const slot = {
    ...ObjectMapper.serialize(window ?? new Slot()),
    ...(day && { date: day.dateForApi, expressSlot: day.isExpress }),
    concept: brandOf(delivery),
  };
  const scheduled = {
    slots: [slot],
    assemblyRequired: delivery.liteAssemblyRequired,
    reschedulingRequired: delivery.isReschedule,
    courierDelivery: delivery.courierDelivery,
    deliveryCharges: (day?.deliveryCharges ?? delivery.days[0]?.deliveryCharges)?.value ?? 0,
  };
  return {
    handOff: { ...home, isReschedule: delivery.isReschedule, address: { ...destination, ...scheduled } },
  };
}

export const collectionAt = (
  place: CollectionPlace,
  collector: Collector,
  asDefault = false,
): CollectionRecord => ({
  ...collector,
  storeCode: placeFacts(place).code,
  defaultPOS: asDefault,
  collectionSelected: !isBrandStore(place),
});
