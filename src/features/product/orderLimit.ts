/** The most of a product that one order may take, by its `threshold`: without one, or at 0, there is no limit. */
export const orderLimit = (threshold: number): number =>
  threshold > 0 ? threshold : Number.POSITIVE_INFINITY;
