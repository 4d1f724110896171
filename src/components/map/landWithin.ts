import { cutRing, type Point, type Ring } from './cutRing';

let coasts: readonly Ring[] | undefined;

/** The file holds steps east and north, by turns, in hundredths of a degree. */
function walk(steps: readonly number[]): Ring {
  let [east, north] = [0, 0];
  return Array.from({ length: steps.length / 2 }, (_, index): Point => {
    east += steps[2 * index];
    north += steps[2 * index + 1];
    return [east / 100, north / 100];
  });
}

/** The outlines of the land in a box. The app knows the coasts from Egypt to India. */
export function landWithin(southWest: Point, northEast: Point): Ring[] {
  coasts ??= (require('./land.generated.json') as number[][]).map(walk);
  return coasts.map((ring) => cutRing(ring, southWest, northEast)).filter((ring) => ring.length > 2);
}
