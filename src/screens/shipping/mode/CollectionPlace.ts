import type { FodelStation } from '#/features/pickUp/models/FodelStation';
import { isolatedRanges } from '#/i18n/isolatedRanges';
import type { StoreModel } from '#/models/StoreModel';

export type CollectionPlace = StoreModel | FodelStation;

export const isBrandStore = (place: CollectionPlace): place is StoreModel => !('stationId' in place);

/** A store and a pickup point in the same words. */
export const placeFacts = (place: CollectionPlace) =>
  isBrandStore(place)
    ? {
        code: place.name,
        name: place.displayName,
        address: place.address.formattedAddress,
        hours: isolatedRanges(place.workingHours),
      }
    : {
        code: place.stationId,
        name: place.stationName,
        address: place.addressInfo,
        hours: isolatedRanges(place.extraInfo),
      };
