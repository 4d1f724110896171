import { landWithin } from '../../src/components/map/landWithin';
import type { Area } from './places';

const known = new Map<string, { latitude: number; longitude: number }>();

function isInland(east: number, north: number, rings: ReturnType<typeof landWithin>): boolean {
  const isLand = (x: number, y: number) =>
    rings.flatMap((ring) =>
      ring.filter(([x1, y1], index) => {
        const [x0, y0] = ring.at(index - 1) ?? [x1, y1];
        return y0 > y !== y1 > y && x < x0 + ((y - y0) * (x1 - x0)) / (y1 - y0);
      }),
    ).length %
      2 ===
    1;
  return [-0.004, 0.004].every((shift) => isLand(east + shift, north) && isLand(east, north + shift));
}

/** The areas' positions are made up, and some lie in the sea: this is the nearest one on the map's land. */
export function ashore(area: Area, shift = 0) {
  const key = `${area.code} ${shift}`;
  const [east, north] = [Number(area.longitude) + shift, Number(area.latitude) - shift];
  const found = known.get(key);
  if (found) return found;
  const rings = landWithin([east - 0.4, north - 0.4], [east + 0.4, north + 0.4]);
  const spiral = Array.from({ length: 300 }, (_, step) => ({
    latitude: Number((north + step * 0.001 * Math.sin(step)).toFixed(6)),
    longitude: Number((east + step * 0.001 * Math.cos(step)).toFixed(6)),
  }));
  const position =
    spiral.find(({ longitude, latitude }) => isInland(longitude, latitude, rings)) ?? spiral[0];
  known.set(key, position);
  return position;
}
