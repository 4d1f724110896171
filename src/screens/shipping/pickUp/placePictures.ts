import type { MapMarker } from '#/platform/views/MapProps';
import { Images } from '#/theme/Images';
import { ImageUtils } from '#/theme/ImageUtils';
import { theme } from '#/theme/theme';
import { type CollectionPlace, isBrandStore } from '../mode/CollectionPlace';

/** Stations and stores look different only where they stand side by side. */
function pictureOf(place: CollectionPlace, isMixed: boolean, isOnMap: boolean) {
  if (!isMixed) return ImageUtils.getDefaultStoreIconBasedOnConcept(isOnMap);
  if (isBrandStore(place)) return ImageUtils.getCNCIconBasedOnConcept(isOnMap);
  return isOnMap ? Images.fodelStoreIcon : Images.fodelStoreIconNoShadow;
}

export const placePictures = {
  /** How many degrees the maps of pickup points show. */
  span: (0.0922 * theme.viewport.width) / theme.viewport.height,
  icon: (place: CollectionPlace, isMixed: boolean) => pictureOf(place, isMixed, false),
  marker: (place: CollectionPlace, isMixed: boolean): MapMarker => ({
    key: isBrandStore(place) ? `store ${place.name}` : `station ${place.stationId}`,
    position: place.geoPoint,
    title: isBrandStore(place) ? place.displayName : undefined,
    picture: pictureOf(place, isMixed, true),
    size: { width: 36, height: 47 },
  }),
};
