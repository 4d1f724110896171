import { catalogueOf, everythingOf } from '../catalogue/catalogueOf';
import { findProduct } from '../catalogue/findProduct';
import { isListed } from '../catalogue/specialProducts';
import { stockBook } from '../catalogue/stockBook';
import { concepts } from '../data/concepts';
import type { SandboxState } from '../state';
import { categoryRecords } from './categoryRecords';
import { giftCardRecord } from './giftCardRecord';
import { productRecords, sortings } from './productRecords';
import type { SearchRecord } from './SearchRecord';
import { SearchRefusal } from './SearchRefusal';
import { searchSettings } from './searchSettings';
import { suggestionRecords } from './suggestionRecords';

const countryOf: Readonly<Record<string, string>> = {
  uae: 'ae',
  bh: 'bh',
  egy: 'eg',
  kwt: 'kw',
  omn: 'om',
  qa: 'qa',
  qat: 'qa',
  sa: 'sa',
  in: 'in',
  omp_india: 'in',
};

/** The multi-brand store finds the goods of all brands that it sells, and so everybody's favourites. */
const soldByDastrel = ['dastrel', 'orvella', 'tamsik', 'brasko', 'gaddro'];

const brandsIn = (concept: string, country: string) =>
  concept === 'dastrel' ? [...soldByDastrel, country === 'bh' ? 'elphin' : 'nimbra'] : [concept];

/** Saudi Arabia also ranks by city, each in an index of its own. */
const cities = ['_riyadh', '_jeddah', '_dammam'];

const goodsOf = (brands: readonly string[], country: string) =>
  brands.flatMap((concept) => catalogueOf({ concept, country }));

const unlistedIn = (brands: readonly string[], country: string) =>
  brands.flatMap((concept) => everythingOf({ concept, country })).filter((product) => !isListed(product));

/** So many products that a listing shows: the brand's own, and then the others' under its tag. */
function filledTo(count: number, concept: string, country: string): SearchRecord[] {
  const others = Object.keys(concepts).filter((brand) => brand !== concept);
  const own = productRecords(goodsOf([concept], country), { concept, country });
  const tags = own[0]?.tags ?? [];
  return [...own, ...productRecords(goodsOf(others, country), { concept, country })]
    .filter(({ facets }) => facets.inStock[0] === '1' && !facets['badge.title.en'].includes('Clearance'))
    .slice(0, count)
    .map((record) => ({ ...record, tags, stocked: undefined }));
}

function makeIndex(country: string, concept: string, kind: string, ending: string, size?: number) {
  if (kind === 'Category') return ending ? undefined : categoryRecords({ concept, country });
  const brands = brandsIn(concept, country);
  if (ending === '_query_suggestions') return suggestionRecords(goodsOf(brands, country));
  const isCity = country === 'sa' && cities.includes(ending);
  const order = sortings[ending];
  if (ending && !isCity && !order) return undefined;
  const records = size
    ? filledTo(size, concept, country)
    : productRecords(goodsOf(brands, country), { concept, country }, isCity ? ending : '');
  const unlisted = [
    ...productRecords(unlistedIn(brands, country), { concept, country }),
    giftCardRecord(concept, country, records[0]?.tags ?? []),
  ];
  if (!order) return [...records, ...unlisted];
  const sorted = records
    .map((record) => ({ record, place: order(findProduct(country, record.objectID).product) }))
    .sort((a, b) => a.place - b.place)
    .map(({ record }) => record);
  return [...sorted, ...unlisted];
}

export interface SearchIndex {
  readonly name: string;
  readonly country: string;
  /** A sorted copy keeps its order whatever the query. */
  readonly isSorted: boolean;
  readonly records: readonly SearchRecord[];
}

const known = new Map<string, readonly SearchRecord[] | undefined>();

/**
 * The index behind a name such as "prod_uae_orvella_Product_by_asc_price", made at first use, with today's
 * stock. Suggested queries have one index for all countries.
 */
export function findIndex(name: string, state: SandboxState): SearchIndex {
  const [, place = 'uae', concept, kind, ending] =
    /^(?:prod|uat)_(?:(\w+)_)?([a-z]+)_(Product|Category)(\w*)$/.exec(name) ?? [];
  const country = countryOf[place];
  const size = state.part(searchSettings).products;
  const key = `${name} ${size}`;
  if (country && concepts[concept] && !known.has(key))
    known.set(key, makeIndex(country, concept, kind, ending, size));
  const records = known.get(key);
  if (!records) throw new SearchRefusal(404, `Index ${name} does not exist`);
  const book = state.part(stockBook);
  return {
    name,
    country,
    isSorted: ending in sortings,
    records: records.map((record) => record.stocked?.(book) ?? record),
  };
}
