import type { FastifyRequest } from 'fastify';
import type { Cart } from '../cart/Cart';
import { emptyField, invalid, Refusal } from '../refusal';
import { addressBooks, readAddress, type SavedAddress } from '../services/addresses';
import type { SandboxState } from '../state';
import { anonymous } from '../tokens';
import { areaBook, type ServedArea } from './areaBook';
import { charges } from './charges';
import type { HomeDelivery, Reservation } from './Handover';
import { largeItems } from './largeItems';
import { sameDay } from './sameDay';
import { slotBook } from './slotBook';

interface Posted {
  readonly id?: string;
  readonly country?: { readonly isocode?: string };
  readonly region?: { readonly isocode?: string };
  readonly area?: { readonly code?: string };
  readonly slots?: readonly { readonly date?: string; readonly slotNo?: number }[];
}

const refused = (key: string) => new Refusal(400, 'CartAddressError', key);
export const notDeliverable = () => refused('torvaneshops.delivery.not.available');

function addressOf({ call }: FastifyRequest, posted: Posted, cart: Cart, state: SandboxState): SavedAddress {
  if (posted.id) {
    const saved = state
      .part(addressBooks)(cart.owner, cart.country)
      .find(({ id }) => id === posted.id);
    if (!saved) throw invalid('id', 'There is no such address');
    return { ...saved };
  }
  const input = {
    ...call.input,
    'country.isocode': posted.country?.isocode,
    'region.isocode': posted.region?.isocode,
    'area.code': posted.area?.code,
  };
  const address = readAddress({ ...call, input });
  if (cart.owner === anonymous && !address.email) throw emptyField('email');
  return { ...address, id: '', isDefault: false, isBilling: false };
}

function reservationOf({ slots }: Posted, area: ServedArea, cart: Cart, state: SandboxState): Reservation {
  const { date: written = '', slotNo = 0 } = slots?.[0] ?? {};
  const date = written.split('-').reverse().join('-');
  const day = state
    .part(slotBook)
    .daysFor(area.region, cart)
    .find((it) => it.date === date && it.windows.some((window) => window.slotNo === slotNo));
  if (!day) throw refused('vprt.slot.notavailable.error.message');
  return { area: area.code, region: area.region, date, slotNo, isExpress: day.isExpress };
}

/** The delivery that a billing call asks for; throws where it cannot be made. */
export function homeDeliveryOf(request: FastifyRequest, cart: Cart, state: SandboxState): HomeDelivery {
  const posted = request.body as Posted;
  const address = addressOf(request, posted, cart, state);
  const area = address.area ? state.part(areaBook).find(cart.country, address.area) : undefined;
  if (cart.lines.some(({ code }) => area?.lacks(code))) throw notDeliverable();

  const isSameDay = request.call.input.samedayDeliverySelected === 'true';
  if (isSameDay && !(area?.isSameDay && state.part(sameDay).takes(cart))) throw notDeliverable();
  const delivery = { kind: 'home', address, isSameDay } as const;
  if (!largeItems.brandOf(cart)) return { ...delivery, charge: isSameDay ? charges.sameDay : 0 };

  if (!area || area.largeItems === 'refused') throw notDeliverable();
  const slot = area.largeItems === 'slots' ? reservationOf(posted, area, cart, state) : undefined;
  return { ...delivery, slot, charge: slot?.isExpress ? charges.express : charges.scheduled };
}
