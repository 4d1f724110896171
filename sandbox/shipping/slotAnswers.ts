import { billOf } from '../cart/billOf';
import type { Cart } from '../cart/Cart';
import { Money } from '../cart/Money';
import type { SandboxState } from '../state';
import type { ServedArea } from './areaBook';
import { charges } from './charges';
import type { Reservation } from './Handover';
import { largeItems } from './largeItems';
import { slotBook, timeWindows } from './slotBook';

type Day = Pick<Reservation, 'date' | 'isExpress'>;

function dayAnswer({ date, isExpress }: Day, money: Money) {
  const charge = isExpress ? charges.express : charges.scheduled;
  return {
    date,
    deliveryPriority: isExpress ? 'E' : 'N',
    deliveryCharges: money.priceOfDirhams(charge),
  };
}

/** "1 Jan 2028", in English in both languages. */
export function dayInWords(date: string): string {
  const [, , month, year] = new Date(date).toUTCString().split(' ');
  return `${Number(date.slice(-2))} ${month} ${year}`;
}

export function reservedDayAnswer(reservation: Reservation, country: string) {
  const slot = timeWindows[reservation.slotNo - 1];
  return {
    ...dayAnswer(reservation, new Money(country)),
    slot,
    message: `${dayInWords(reservation.date).slice(0, -5)} between ${slot.startTime} - ${slot.endTime}`,
  };
}

/** What delivering a cart costs and, once the area is known, the days on offer for its large items. */
export function deliveryDataAnswer(cart: Cart, state: SandboxState, area?: ServedArea) {
  const { money, standardCost } = billOf(cart, state);
  const standard = largeItems.areAll(cart)
    ? []
    : [{ key: 'NON_RBT_STANDARD_COST', value: money.price(standardCost) }];
  const concept = largeItems.brandOf(cart);
  if (!concept) return { normalDeliveryCost: standard };

  const costOf = (dirhams: number) => ({ key: concept, value: money.priceOfDirhams(dirhams) });
  const days = area?.largeItems === 'slots' ? state.part(slotBook).daysFor(area.region, cart) : [];
  const held = cart.handover?.kind === 'home' ? cart.handover.slot : undefined;
  const deliverySlots = days.map((day) => ({
    ...dayAnswer(day, money),
    slots: day.windows.map((window) => ({
      ...window,
      id: `${day.date}-${window.slotNo}`,
      pk: `${day.date.replaceAll('-', '')}${window.slotNo}`,
      capacityType: 'VOLUME',
    })),
  }));
  return {
    deliverySlots: [{ concept, ...(days.length > 0 && { deliverySlots }) }],
    customerReservedSlot:
      held && held.area === area?.code
        ? [{ key: concept, value: reservedDayAnswer(held, cart.country) }]
        : [],
    normalDeliveryCost: [costOf(charges.scheduled), ...standard],
    expressDeliveryCost: [costOf(charges.express)],
    expressDeliveryEnabled: [{ key: concept, value: true }],
    liteAssemblyRequired: true,
    isReschedule: area?.largeItems === 'later',
    courierDelivery: area?.largeItems === 'courier',
  };
}
