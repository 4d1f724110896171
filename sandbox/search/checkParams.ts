import { SearchRefusal } from './SearchRefusal';

export type Params = Readonly<Record<string, unknown>>;

/** The service knows more; one that the sandbox would not honour is better refused than passed over. */
const known = new Set([
  ...['query', 'page', 'hitsPerPage', 'attributesToRetrieve', 'attributesToHighlight'],
  ...['facets', 'maxValuesPerFacet', 'facetFilters', 'numericFilters', 'tagFilters'],
  ...['getRankingInfo', 'analytics', 'analyticsTags', 'clickAnalytics', 'userToken'],
]);

const limits = { page: Number.MAX_SAFE_INTEGER, hitsPerPage: 1000, maxValuesPerFacet: 1000 };

export function checkParams(params: Params): void {
  const unknown = Object.keys(params).find((name) => !known.has(name));
  if (unknown) throw new SearchRefusal(400, `Unknown parameter: ${unknown}`);
  if (Buffer.byteLength(String(params.query ?? '')) > 512)
    throw new SearchRefusal(400, 'Value too long for "query" parameter, expected at most 512 bytes');
  for (const [name, most] of Object.entries(limits)) {
    const value = Number(params[name] ?? 0);
    if (!Number.isInteger(value) || value < 0 || value > most)
      throw new SearchRefusal(400, `Value is outside of the range for "${name}" parameter`);
  }
}
