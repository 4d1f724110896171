import type { FacetSelection } from '#/features/search/FacetSelection';

export type RefineParams = {
  /** The listing's own stack. */
  readonly stackName?: string;
  /** Has the listing count and load its products anew. */
  readonly onShowAllTapped?: () => void;
  /** Has the listing open another one, on the stack that holds the picked category. */
  readonly onCategorySelectedCallback?: (derivedStack: string, category: FacetSelection) => void;
};

export type RefineSelectionParams = RefineParams & {
  readonly facetKey?: string;
  /** Of the refine screen beneath, which closes with this one. */
  readonly refineScreenKey?: string;
};

export type CategoryFilterParams = Omit<RefineParams, 'onShowAllTapped'> & {
  /** The title. */
  readonly currentCategory?: string;
};
