import type { FodelStation } from '#/features/pickUp/models/FodelStation';
import { isolatedTimes } from '#/i18n/isolatedTimes';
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
        hours: isolatedTimes(place.workingHours),
      }
    : {
        code: place.stationId,
        name: place.stationName,
        address: place.addressInfo,
        hours: isolatedTimes(place.extraInfo),
      };
