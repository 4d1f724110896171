/** How much of a second's movement at the speed of release still counts. */
const carriedOn = 0.05;

/**
 * Where a sheet comes to rest that was let go at this distance from its last snap point, at this speed.
 * Of two points equally near, the more open one.
 */
export function restingPoint(
  snapPoints: readonly number[],
  lastSnap: number,
  distance: number,
  velocity: number,
): number {
  const projected = lastSnap + distance + carriedOn * velocity;
  return snapPoints.reduce((best, point) =>
    Math.abs(point - projected) < Math.abs(best - projected) ? point : best,
  );
}
