import type { Position } from '#/platform/device/position';
import type { MapRegion } from '#/platform/views/MapProps';

const earthRadius = 6_371_000;
export const radians = (degrees: number): number => (degrees * Math.PI) / 180;

/** Along the earth's surface, in whole metres. */
export function metresBetween(a: Position, b: Position): number {
  const haversine = (degrees: number) => Math.sin(radians(degrees) / 2) ** 2;
  const share =
    haversine(b.latitude - a.latitude) +
    Math.cos(radians(a.latitude)) * Math.cos(radians(b.latitude)) * haversine(b.longitude - a.longitude);
  return Math.round(2 * earthRadius * Math.asin(Math.sqrt(share)));
}

export const regionAt = ({ latitude, longitude }: Position, span: number): MapRegion => ({
  latitude,
  longitude,
  latitudeDelta: span,
  longitudeDelta: span,
});

export const movedTo = (region: MapRegion, { latitude, longitude }: Position): MapRegion => ({
  ...region,
  latitude,
  longitude,
});

/** Holds all of them with room for their markers; a single one shows with its quarter of the town. */
export function regionAround(positions: readonly Position[]): MapRegion {
  const extent = (values: number[]) => {
    const [low, high] = [Math.min(...values), Math.max(...values)];
    return [(low + high) / 2, Math.max((high - low) * 1.25, 0.05)];
  };
  const [latitude, latitudeDelta] = extent(positions.map((it) => it.latitude));
  const [longitude, longitudeDelta] = extent(positions.map((it) => it.longitude));
  return { latitude, longitude, latitudeDelta, longitudeDelta };
}
