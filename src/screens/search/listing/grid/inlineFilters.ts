import type { Filter } from '#/features/search/Filter';
import { FilterGroup } from '#/features/search/FilterGroup';
import { FilterKeys } from '#/features/search/FilterKeys';
import type { FilterOption } from '#/features/search/FilterOption';
import { FilterType } from '#/features/search/FilterType';

/** A row of options between the products. */
export interface InlineFilter {
  readonly title: string;
  /** The facet that its options choose from. */
  readonly key: string;
  readonly options: readonly FilterOption[];
  /** The facet that "view all" opens; categories have no such link. */
  readonly allKey?: string;
}

interface Facts {
  /** Facet keys, the most used in this category first. */
  readonly ranking: readonly string[];
  readonly facets: readonly (Filter | FilterGroup)[];
  readonly category?: Filter;
  readonly hidden: readonly string[];
}

/** Sizes offer all of their first kind, other facets their first ten options. */
function rowOf(facet: Filter | FilterGroup): InlineFilter {
  const { title, key } = facet;
  const allKey = key.includes(FilterKeys.CategoryFacet) ? undefined : key;
  return facet instanceof FilterGroup
    ? { title, allKey, key: facet.options[0].key, options: facet.options[0].options }
    : { title, allKey, key, options: facet.options.slice(0, 10) };
}

/** The ranked facets, the categories, then the rest; a facet only where it gives a choice. */
export function inlineFilters({ ranking, facets, category, hidden }: Facts): InlineFilter[] {
  // The options of a range are its bounds.
  const choices = facets
    .filter(({ type }) => type !== FilterType.Range)
    .map(rowOf)
    .filter(({ options }) => options.length > 1);
  const rows = [
    ...ranking.flatMap((name) => choices.filter(({ key }) => key === name && !hidden.includes(name))),
    ...(category ? [rowOf(category)] : []),
    ...choices.filter(({ key, allKey = key }) => !hidden.includes(key) && !hidden.includes(allKey)),
  ];
  return rows.filter((row, index) => rows.findIndex(({ key }) => key === row.key) === index);
}
