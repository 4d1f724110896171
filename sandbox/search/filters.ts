import type { SearchRecord } from './SearchRecord';
import { SearchRefusal } from './SearchRefusal';

type Test = (record: SearchRecord) => boolean;
/** An entry, or a list of which one must hold. */
type Group = string | readonly Group[];

const facetTest = (entry: string): Test => {
  const at = entry.indexOf(':');
  if (at < 1) throw new SearchRefusal(400, `facetFilters: Invalid filter "${entry}"`);
  const [key, value] = [entry.slice(0, at).trim(), entry.slice(at + 1).trim()];
  const has = (record: SearchRecord, wanted: string) =>
    key === 'objectID'
      ? record.objectID === wanted
      : [record.facets, record.unlisted].some((values) => values?.[key]?.includes(wanted));
  return value.startsWith('-') ? (record) => !has(record, value.slice(1)) : (record) => has(record, value);
};

const comparisons: Readonly<Record<string, (value: number, limit: number) => boolean>> = {
  '<': (value, limit) => value < limit,
  '<=': (value, limit) => value <= limit,
  '>': (value, limit) => value > limit,
  '>=': (value, limit) => value >= limit,
  '=': (value, limit) => value === limit,
  '!=': (value, limit) => value !== limit,
};

const numericTest = (entry: string): Test => {
  const range = /^\s*([\w.]+)\s*:\s*(-?[\d.]+)\s+to\s+(-?[\d.]+)\s*$/i.exec(entry);
  if (range) {
    const [, key, low, high] = range;
    return ({ numbers }) => numbers[key] >= Number(low) && numbers[key] <= Number(high);
  }
  const [, key, sign, limit] = /^\s*([\w.]+)\s*(<=|>=|!=|<|>|=)\s*(-?[\d.]+)\s*$/.exec(entry) ?? [];
  if (!key) throw new SearchRefusal(400, `numericFilters: Invalid filter "${entry}"`);
  return ({ numbers }) => key in numbers && comparisons[sign](numbers[key], Number(limit));
};

const tagTest = (tag: string): Test =>
  tag.startsWith('-') ? ({ tags }) => !tags.includes(tag.slice(1)) : ({ tags }) => tags.includes(tag);

/** Lists come as JSON text too, and a single entry may stand without a list. */
function groupsOf(value: unknown): readonly Group[] {
  const list = typeof value === 'string' && value.trim().startsWith('[') ? JSON.parse(value) : value;
  if (list === undefined || list === null || list === '') return [];
  return Array.isArray(list) ? list : [String(list)];
}

/** All groups of the outer list must hold, and of each inner list one entry. */
function all(value: unknown, testOf: (entry: string) => Test): Test {
  const groups = groupsOf(value).map((group) => [group].flat(9).map((entry) => testOf(String(entry))));
  return (record) => groups.every((tests) => tests.length === 0 || tests.some((test) => test(record)));
}

export function filterOf(params: Readonly<Record<string, unknown>>): Test {
  const tests = [
    all(params.facetFilters, facetTest),
    all(params.numericFilters, numericTest),
    all(params.tagFilters, tagTest),
  ];
  return (record) => tests.every((test) => test(record));
}
