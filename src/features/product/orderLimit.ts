/** The most of a product that one order may take, by its `threshold`. The backend's 0 is read in two ways. */
export const orderLimit = {
  /** Where a product is chosen, 0 sets no limit. */
  ofProduct: (threshold: number): number => (threshold > 0 ? threshold : Number.POSITIVE_INFINITY),

  /** A line of the basket with 0 keeps its quantity; only below 0 there is no limit. */
  ofLine: (threshold: number): number => (threshold < 0 ? Number.POSITIVE_INFINITY : threshold),
};
