import type { StoreModel } from '#/models/StoreModel';

/** What the shipping step reads of a partner's pickup point. */
export interface PartnerStation {
  readonly stationId: string;
  readonly stationName: string;
  readonly addressInfo: string;
  /** The opening hours. */
  readonly extraInfo: string;
}

export type CollectionPlace = StoreModel | PartnerStation;

export const isBrandStore = (place: CollectionPlace): place is StoreModel => !('stationId' in place);

/** A store and a pickup point in the same words. */
export const placeFacts = (place: CollectionPlace) =>
  isBrandStore(place)
    ? {
        code: place.name,
        name: place.displayName,
        address: place.address.formattedAddress,
        hours: place.workingHours,
      }
    : { code: place.stationId, name: place.stationName, address: place.addressInfo, hours: place.extraInfo };
