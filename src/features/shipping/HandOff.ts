import type { JsonRecord } from '#/utils/ObjectMapper';

/** Who fetches an order. */
export interface Collector {
  readonly customerName: string;
  readonly email: string;
  /** With the country's dialling code. */
  readonly mobileNumber: string;
}

export interface CollectionRecord extends Collector {
  /** A store's `name`, or a pickup point's `stationId`. */
  readonly storeCode: string;
  /** The store becomes the shopper's default one. */
  readonly defaultPOS: boolean;
  /** The place is a partner's pickup point. */
  readonly collectionSelected?: boolean;
}

/** What the shipping step has settled. The payment step gets it as its route's parameters. */
export interface HandOff {
  /** Of the cart that is checked out. */
  readonly code: string;
  readonly isReschedule: boolean;
  readonly isSelfAssembly: boolean;
  /** Absent for a delivery with scheduled items. */
  readonly isClickCollect?: boolean;
  readonly clickCollectStore?: CollectionRecord;
  /** The record of the address, with the slot of a scheduled delivery. */
  readonly address?: JsonRecord;
  readonly samedayDeliverySelected: boolean;
}
