import { filterOf } from './filters';
import type { SearchRecord } from './SearchRecord';

type Params = Readonly<Record<string, unknown>>;

/** Queries that lead to a page in place of products. */
const redirects: Readonly<Record<string, string>> = { offers: '/offers', 'gift card': '/gift-card' };

const listOf = (value: unknown): readonly string[] | undefined => {
  const list = typeof value === 'string' && value.startsWith('[') ? JSON.parse(value) : value;
  return Array.isArray(list) ? list : typeof list === 'string' && list ? list.split(',') : undefined;
};

function countFacets(records: readonly SearchRecord[], wanted: readonly string[], most: number) {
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
  const facets = [...counts].map(([key, values]) => [
    key,
    Object.fromEntries([...values].sort(([, a], [, b]) => b - a).slice(0, most)),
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

const marked = (text: string, words: readonly string[]) =>
  text
    .split(' ')
    .map((part) => (words.some((word) => part.toLowerCase().startsWith(word)) ? `<em>${part}</em>` : part))
    .join(' ');

/** One query on one index, answered as the hosted search service does. */
export function runSearch(index: string, records: readonly SearchRecord[], params: Params, origin: string) {
  const started = performance.now();
  const query = String(params.query ?? '');
  const words = query.toLowerCase().split(/\s+/).filter(Boolean);
  const passes = filterOf(params);
  const found = records.filter(
    (record) => words.every((word) => ` ${record.words}`.includes(` ${word}`)) && passes(record),
  );

  const page = Number(params.page ?? 0);
  const hitsPerPage = Number(params.hitsPerPage ?? 20);
  const retrieved = listOf(params.attributesToRetrieve) ?? ['*'];
  const hits = found.slice(page * hitsPerPage, (page + 1) * hitsPerPage).map((record) => {
    const attributes = record.attributes(origin);
    const shown = Object.entries(attributes).filter(
      ([key]) => retrieved.includes('*') || retrieved.includes(key),
    );
    const names = Object.entries((attributes.name ?? {}) as Record<string, string>).map(
      ([language, name]) => [
        language,
        { value: marked(name, words), matchLevel: words.length > 0 ? 'full' : 'none', matchedWords: words },
      ],
    );
    return {
      ...Object.fromEntries(shown),
      objectID: record.objectID,
      _highlightResult: { name: Object.fromEntries(names) },
    };
  });

  const wanted = listOf(params.facets);
  const redirect = redirects[query.trim().toLowerCase()];
  return {
    hits,
    nbHits: found.length,
    page,
    nbPages: Math.ceil(found.length / hitsPerPage),
    hitsPerPage,
    exhaustiveNbHits: true,
    query,
    index,
    ...(wanted && countFacets(found, wanted, Number(params.maxValuesPerFacet ?? 100))),
    ...(String(params.clickAnalytics) === 'true' && { queryID: crypto.randomUUID().replaceAll('-', '') }),
    ...(redirect && { userData: [{ redirect }] }),
    processingTimeMS: Math.round(performance.now() - started),
  };
}
