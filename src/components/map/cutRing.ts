export type Point = readonly [longitude: number, latitude: number];
export type Ring = readonly Point[];

/** What of an outline lies in the box between two corners, closed along the box's edges. */
export function cutRing(ring: Ring, southWest: Point, northEast: Point): Ring {
  const edges = [
    [0, southWest[0], 1],
    [0, northEast[0], -1],
    [1, southWest[1], 1],
    [1, northEast[1], -1],
  ] as const;
  return edges.reduce((points: Ring, [axis, limit, inwards]) => {
    const isInside = (point: Point) => (point[axis] - limit) * inwards >= 0;
    const kept: Point[] = [];
    let from = points[points.length - 1];
    for (const to of points) {
      if (isInside(from) !== isInside(to)) {
        const share = (limit - from[axis]) / (to[axis] - from[axis]);
        kept.push([from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share]);
      }
      if (isInside(to)) kept.push(to);
      from = to;
    }
    return kept;
  }, ring);
}
