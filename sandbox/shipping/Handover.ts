import type { Station } from '../data/stations';
import type { Shop } from '../data/stores';
import type { SavedAddress } from '../services/addresses';

export interface Reservation {
  readonly area: string;
  readonly region: string;
  /** "YYYY-MM-DD". */
  readonly date: string;
  readonly slotNo: number;
  readonly isExpress: boolean;
}

export interface HomeDelivery {
  readonly kind: 'home';
  readonly address: SavedAddress;
  readonly isSameDay: boolean;
  /** Of the large items; none where a courier or a later call takes its place. */
  readonly slot?: Reservation;
  /** In dirhams, on top of the standard delivery of what is not large. */
  readonly charge: number;
}

export interface Collection {
  readonly kind: 'collect';
  /** The order is collected in a shop or at a station: one of these two is there. */
  readonly shop?: Shop;
  readonly station?: Station;
  readonly contact: { readonly customerName: string; readonly email: string; readonly mobileNumber: string };
  /** In dirhams. */
  readonly charge: number;
}

/** How the goods reach the shopper: what the shipping step has settled on a cart. */
export type Handover = HomeDelivery | Collection;
