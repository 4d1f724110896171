import { withoutFirst } from '../withoutFirst';
import { type FacetSelection, FilterHelper } from './FilterHelper';
import { FilterType } from './FilterType';

type Selections = readonly FacetSelection[];

const hasManyValues = (key: string) => FilterHelper.getTypeForFilter(key) === FilterType.Multiple;

/** Edits lists of chosen filters. A list never changes: an edit that changes something gives a new one. */
export const SearchHelper = {
  /** A filter with one value at a time gives up its earlier one. */
  addFilter: (list: Selections, facet: FacetSelection): Selections => [
    ...(hasManyValues(facet.key) ? list : withoutFirst(list, ({ key }) => key === facet.key)),
    facet,
  ],
  /** Of several values exactly the given one goes, or else one that only its key tells from it. */
  removeFilter(list: Selections, { key, value }: FacetSelection): Selections {
    const hasKey = (chosen: FacetSelection) => chosen.key === key;
    if (!hasManyValues(key)) return withoutFirst(list, hasKey);
    const hasValue = (chosen: FacetSelection) => chosen.value === value;
    const exact = list.find((chosen) => hasKey(chosen) && hasValue(chosen));
    return withoutFirst(list, exact ? (chosen) => chosen === exact : hasValue);
  },
  clearFacetFilters: (list: Selections, key: string): Selections =>
    list.filter((chosen) => chosen.key !== key),
};
