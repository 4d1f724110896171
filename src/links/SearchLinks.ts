import { FilterHelper } from '#/features/search/FilterHelper';
import type { SearchCriteria } from '#/features/search/SearchCriteria';
import { LinkParts } from './LinkParts';
import { LinkTests } from './LinkTests';

function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** A damaged character leaves the rest readable. */
const decodeURIComponentSafe = (text: string): string =>
  text
    .split(/(%d[01]%[\dA-Fa-f]{2})/)
    .map(decoded)
    .join('');

/** Colons part a search; those of a name are escaped. Where no bare one parts anything, the search was escaped whole. */
function sanitizeSearchString(text: string): string {
  const search = text.replace(/:(\s|%20)*$/, '').replace(/^(\s|%20)*:(\s|%20)*/, '');
  const plainer = decodeURIComponentSafe(search);
  return search.includes(':') || plainer === search ? search : sanitizeSearchString(plainer);
}

/** The shop's own form of a search: "query:key:value:key:value", the query being optional. */
function getSearchFiltersFromSearchString(text: string): SearchCriteria {
  const parts = sanitizeSearchString(text)
    .split(':')
    .map((part) => decodeURIComponentSafe(decodeURIComponentSafe(part)));
  const query = parts.length % 2 ? parts.shift() : undefined;
  const facets = parts.flatMap((key, i) => (i % 2 ? [] : [{ key, value: parts[i + 1] }]));
  return { query, facets };
}

const range = (value: string): string => value.replace(',', ' to ');

/** Reads one "key=value" of an address; nothing when it does not filter. */
function readParameter(parameter: string): SearchCriteria | undefined {
  const [key, ...values] = parameter.split('=');
  const [value, more] = values.map(decodeURIComponentSafe);
  if (value === undefined) return undefined;
  if (key === 'q') return getSearchFiltersFromSearchString(values[0]);

  const facet = (name: string, chosen: string) => ({ facets: [{ key: name, value: chosen }] });
  if (key === 'sizeRank' && values.length <= 2)
    return facet(key, more === undefined ? value : `${value}=${more}`);
  if (key === 'price' && value) return facet(key, range(value));
  if (key === 'discount' && value) return facet('percentageDiscount', `percentageDiscount:${range(value)}`);
  return undefined;
}

function getSearchFiltersFromUrlParams(url: string): SearchCriteria {
  // An ampersand between blanks is part of a name, as in "Home & Living".
  const [, parameters = ''] = url.replace(/( |%20)&( |%20)/, '$1%26$2').split('?');
  const found = parameters
    .split('#', 1)[0]
    .split('&')
    .flatMap((parameter) => readParameter(parameter) ?? []);
  return {
    query: found.filter((part) => 'query' in part).at(-1)?.query,
    facets: found.flatMap(({ facets }) => facets),
  };
}

/** Turns links to listings into what the listing is asked. */
export const SearchLinks = {
  decodeURIComponentSafe,
  sanitizeSearchString,
  getSearchFiltersFromSearchString,
  getSearchFiltersFromUrlParams,

  getSearchParameters(url: string): SearchCriteria {
    const text = decodeURIComponentSafe(url);
    const namesCategory = text.includes('allCategories');
    if (!namesCategory && !LinkTests.isProductSearchUrl(text)) return { facets: [] };
    // A link that was encoded as a whole shows its parameters only now.
    const { query, facets } = getSearchFiltersFromUrlParams(url.includes('?') ? url : text);
    return {
      query,
      facets: FilterHelper.sanitizeSearchFilters(facets),
      categoryId:
        text.includes('/search') && !namesCategory ? undefined : LinkParts.getCategoryIdFromUrl(text),
    };
  },
};
