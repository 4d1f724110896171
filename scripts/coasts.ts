/** Cuts the drawn map's coasts, from Egypt to India, out of the world's: `node --import tsx scripts/coasts.ts`. */
import { readFileSync, writeFileSync } from 'node:fs';
import type { FeatureCollection, MultiPolygon } from 'geojson';
import { feature } from 'topojson-client';
import { cutRing, type Point, type Ring } from '../src/components/map/cutRing';

const world = JSON.parse(readFileSync('node_modules/world-atlas/land-10m.json', 'utf8'));
const { features } = feature(world, world.objects.land) as unknown as FeatureCollection<MultiPolygon>;

/** Asia's far end lies beyond the date line: left there, a wedge of sea would cross the continent. */
const unwrapped = ([east, north]: number[]): Point => [east < -160 ? east + 360 : east, north];

function stepsOf(ring: Ring): number[] {
  const points = ring.map((point) => point.map((degrees) => Math.round(degrees * 100)));
  return points.flatMap(([east, north], index) => {
    const [lastEast, lastNorth] = points[index - 1] ?? [0, 0];
    return east === lastEast && north === lastNorth ? [] : [east - lastEast, north - lastNorth];
  });
}

const coasts = features
  .flatMap(({ geometry }) => geometry.coordinates.flat())
  .filter((ring) => ring.some(([east, north]) => east > 24 && east < 98 && north > 6 && north < 38))
  .map((ring) => stepsOf(cutRing(ring.map(unwrapped), [24, 6], [98, 38])))
  .filter((steps) => steps.length >= 6);
writeFileSync('src/components/map/land.generated.json', JSON.stringify(coasts));
