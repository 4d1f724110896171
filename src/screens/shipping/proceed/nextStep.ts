import type { CollectionRecord, Collector, HandOff } from '#/features/shipping/HandOff';
import type { Delivery } from '#/features/shipping/models/Delivery';
import { Slot } from '#/features/shipping/models/Slot';
import type { Address } from '#/models/Address';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { type CollectionPlace, isBrandStore, placeFacts } from '../mode/CollectionPlace';
import { brandOf, pickedSlot, type SlotPick } from '../slots/slotRules';

export interface Choices {
  readonly code: string;
  /** Of a cart with scheduled items. */
  readonly delivery?: Delivery;
  readonly collection?: CollectionRecord;
  readonly address?: Address;
  /** The address is in no address book. */
  readonly isTyped?: boolean;
  readonly pick: SlotPick;
  readonly isSameDay: boolean;
}

type Obstacle = `checkOut:selectDelivery${'Address' | 'Date' | 'Time'}`;
type Step = { readonly obstacle: Obstacle; readonly handOff?: never } | { readonly handOff: HandOff };

/** The first thing that is missing, or all that the billing call and the payment step need. */
export function nextStep({ code, delivery, collection, address, isTyped, pick, isSameDay }: Choices): Step {
  const base = { code, isReschedule: false, isSelfAssembly: false, samedayDeliverySelected: false };
  if (collection)
    return {
      handOff: { ...base, isClickCollect: true, clickCollectStore: collection, isSelfAssembly: !!delivery },
    };
  if (!address) return { obstacle: 'checkOut:selectDeliveryAddress' };

  const home = { ...base, samedayDeliverySelected: isSameDay };
  const { latitude, longitude } = address.area;
  const record = {
    ...ObjectMapper.serialize(address),
    ...((delivery || isTyped) && { latitude, longitude }),
  };
  if (!delivery) return { handOff: { ...home, isClickCollect: false, address: record } };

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
  return { handOff: { ...home, isReschedule: delivery.isReschedule, address: { ...record, ...scheduled } } };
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
