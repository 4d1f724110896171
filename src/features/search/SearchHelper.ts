import { type FacetSelection, FilterHelper } from './FilterHelper';
import { FilterType } from './FilterType';

type Selections = readonly FacetSelection[];

const without = (list: Selections, index: number): Selections =>
  index < 0 ? list : list.filter((_, position) => position !== index);

const indexOfKey = (list: Selections, key: string) => list.findIndex((chosen) => chosen.key === key);

const hasManyValues = (key: string) => FilterHelper.getTypeForFilter(key) === FilterType.Multiple;

/** Edits lists of chosen filters. A list never changes: an edit that changes something gives a new one. */
export const SearchHelper = {
  /** A filter with one value at a time gives up its earlier one. */
  addFilter: (list: Selections, facet: FacetSelection): Selections => [
    ...(hasManyValues(facet.key) ? list : without(list, indexOfKey(list, facet.key))),
    facet,
  ],
  /** Of several values exactly the given one goes, or else one that only its key tells from it. */
  removeFilter(list: Selections, { key, value }: FacetSelection): Selections {
    if (!hasManyValues(key)) return without(list, indexOfKey(list, key));
    const exact = list.findIndex((chosen) => chosen.key === key && chosen.value === value);
    return without(list, exact < 0 ? list.findIndex((chosen) => chosen.value === value) : exact);
  },
  clearFacetFilters: (list: Selections, key: string): Selections =>
    list.filter((chosen) => chosen.key !== key),
};
