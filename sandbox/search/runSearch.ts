import { checkParams, type Params } from './checkParams';
import { filterOf } from './filters';
import type { SearchIndex } from './findIndex';
import { highlighted, testsOf } from './matching';
import type { SearchRecord } from './SearchRecord';
import type { SearchSettings } from './searchSettings';

/** Queries that lead to a page of the storefront in place of products. */
const redirects = new Map([
  ['offers', 'en/offers'],
  ['عروض', 'ar/offers'],
]);

/** No query gets further into its hits. */
const deepestHit = 1000;

const listOf = (value: unknown): readonly string[] | undefined => {
  const list = typeof value === 'string' && value.startsWith('[') ? JSON.parse(value) : value;
  return Array.isArray(list) ? list : typeof list === 'string' && list ? list.split(',') : undefined;
};

function countFacets(
  records: readonly SearchRecord[],
  wanted: readonly string[],
  most: number,
  origin: string,
) {
  const counts = new Map<string, Map<string, number>>();
  const isWanted = (key: string) => wanted.includes('*') || wanted.includes(key);
  const count = (key: string, value: string) => {
    const values = counts.get(key) ?? new Map<string, number>();
    values.set(value, (values.get(value) ?? 0) + 1);
    counts.set(key, values);
  };
  for (const { facets, numbers } of records) {
    for (const [key, values] of Object.entries(facets))
      if (isWanted(key)) for (const value of values) count(key, value);
    for (const [key, value] of Object.entries(numbers)) if (isWanted(key)) count(key, String(value));
  }
  // A category's value ends in its picture, which a phone finds only by its whole address.
  const whole = ([value, times]: [string, number]) => [value.replace('#/', `#${origin}/`), times];
  const facets = [...counts].map(([key, values]) => [
    key,
    Object.fromEntries(
      [...values]
        .sort(([, a], [, b]) => b - a)
        .slice(0, most)
        .map(whole),
    ),
  ]);
  const stats = Object.keys(records[0]?.numbers ?? {})
    .filter(isWanted)
    .map((key) => {
      const values = records.map(({ numbers }) => numbers[key]);
      const sum = values.reduce((total, value) => total + value, 0);
      return [key, { min: Math.min(...values), max: Math.max(...values), avg: sum / values.length, sum }];
    });
  return { facets: Object.fromEntries(facets), facets_stats: Object.fromEntries(stats) };
}

/** Typos are forgiven when nothing is spelt as it was asked. What has the words in its name comes first. */
function find({ records, isSorted }: SearchIndex, query: string, filters: string) {
  // A query of signs alone has no word that anything could hold.
  if (query.trim() && testsOf(query).length === 0) return { tests: [], matches: [] };
  const findBy = (tests: ReturnType<typeof testsOf>) => {
    const holdsAll = (words: readonly string[] = []) => tests.every((test) => words.some(test));
    const matches = records.filter(({ objectID, words, needsQuery }) =>
      tests.length > 0 ? holdsAll(words) : !needsQuery || filters.includes(objectID),
    );
    if (!isSorted && query)
      matches.sort((a, b) => Number(holdsAll(b.nameWords)) - Number(holdsAll(a.nameWords)));
    return { tests, matches };
  };
  const exact = findBy(testsOf(query));
  return exact.matches.length > 0 ? exact : findBy(testsOf(query, true));
}

/** One query on one index, answered as the hosted search service does. */
export function runSearch(index: SearchIndex, params: Params, origin: string, settings: SearchSettings) {
  const started = performance.now();
  checkParams(params);
  const query = String(params.query ?? '');
  const { tests, matches } = find(index, query, JSON.stringify(params.facetFilters ?? ''));
  const found = matches.filter(filterOf(params));

  const page = Number(params.page ?? 0);
  const hitsPerPage = Number(params.hitsPerPage ?? 20);
  const retrieved = listOf(params.attributesToRetrieve) ?? ['*'];
  const reachable = found.slice(0, deepestHit);
  const hits = reachable.slice(page * hitsPerPage, (page + 1) * hitsPerPage).map((record, place) => {
    const attributes = record.attributes(origin);
    const lacking = (place === 0 && settings.firstHitWithout) || [];
    const shown = Object.entries(attributes).filter(
      ([key]) => (retrieved.includes('*') || retrieved.includes(key)) && !lacking.includes(key),
    );
    const names = Object.entries((attributes.name ?? {}) as Record<string, string>).map(
      ([language, name]) => {
        const value = highlighted(name, tests);
        return [language, { value, matchLevel: value === name ? 'none' : 'full' }];
      },
    );
    return {
      ...Object.fromEntries(shown),
      objectID: record.objectID,
      _highlightResult: { name: Object.fromEntries(names) },
    };
  });

  const isOn = (name: string) => String(params[name]) === 'true';
  const wanted = listOf(params.facets);
  const redirect = redirects.get(query.trim().toLowerCase());
  const { abTest } = settings;
  return {
    hits,
    nbHits: found.length,
    page,
    nbPages: hitsPerPage && Math.ceil(reachable.length / hitsPerPage),
    hitsPerPage,
    exhaustiveNbHits: true,
    query,
    index: index.name,
    ...(wanted && countFacets(found, wanted, Number(params.maxValuesPerFacet ?? 100), origin)),
    ...(isOn('clickAnalytics') && { queryID: crypto.randomUUID().replaceAll('-', '') }),
    ...(isOn('getRankingInfo') && {
      indexUsed: index.name,
      abTestID: abTest?.id,
      abTestVariantID: abTest?.variant,
    }),
    ...(redirect && { userData: [{ redirect: `${origin}/${index.country}/${redirect}` }] }),
    processingTimeMS: Math.round(performance.now() - started),
  };
}
