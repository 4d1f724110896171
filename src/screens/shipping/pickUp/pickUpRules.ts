import { metresBetween } from '#/components/map/geometry';
import type { PickUpPoint } from '#/features/cart/CartRequests';
import type { FodelStation } from '#/features/pickUp/models/FodelStation';
import type { StoreModel } from '#/models/StoreModel';
import type { Position } from '#/platform/device/position';
import { ObjectMapper } from '#/utils/ObjectMapper';

/** Stations and stores in one list, the nearest first. The partner has measured its own; stores are measured here. */
export const nearestFirst = (
  stations: readonly FodelStation[],
  stores: readonly StoreModel[],
  from: Position,
) =>
  [
    ...stations,
    ...stores.map((store) =>
      Object.assign(ObjectMapper.copy(store), { distance: metresBetween(from, store.geoPoint) }),
    ),
  ].sort((a, b) => a.distance - b.distance);

export const getDistanceToDisplay = (metres: number, t: (unit: 'm' | 'km') => string): string =>
  metres < 1000 ? `${Math.ceil(metres)}${t('m')}` : `${Math.ceil(metres / 1000)}${t('km')}`;

/** "Sat-Thu: 10:00-22:00/Fri(2PM-10PM)" is two rows, "Open 24/7" is one. */
export const getOpeningHours = (text: string) =>
  (text ? text.split(/(?<!\b24)\/|\/(?!7\b)/) : []).map((segment) => {
    // The colon in a time of day parts nothing.
    const colon = segment.replace(/\d:\d\d/g, '0.00').indexOf(':');
    const [weekDetails, hourDetails = ''] =
      colon < 0
        ? segment.split(segment.includes('(') ? /,?[()]+/ : /[,)]+/)
        : [segment.slice(0, colon), segment.slice(colon + 1)];
    return { weekDetails, hourDetails };
  });

/** What the backend is told of a station. */
export const pickUpPointOf = (station: FodelStation): PickUpPoint => ({
  id: station.siteId,
  name: station.stationName,
  latitude: station.lat,
  longitude: station.lng,
  addressInfo: station.addressInfo,
  stationId: station.stationId,
  distance: station.distance,
  collectionPointId: station.collectionPointId,
  extraInfo: station.extraInfo,
  avl_limit: station.avlLimit,
  area: station.areaName,
  driverName: station.driverName,
  serviceProvider: 'FODEL',
  region: station.city,
});
