/** One chosen value of a listing's filters. */
export interface FacetSelection {
  readonly key: string;
  readonly value: string;
}
