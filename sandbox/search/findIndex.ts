import { catalogueOf } from '../catalogue/catalogueOf';
import { concepts } from '../data/concepts';
import { categoryRecords } from './categoryRecords';
import { productRecords, sortings } from './productRecords';
import type { SearchRecord } from './SearchRecord';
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

const known = new Map<string, readonly SearchRecord[]>();

function makeIndex(country: string, concept: string, kind: string, ending: string) {
  if (kind === 'Category' && !ending) return categoryRecords({ concept, country });
  const products = brandsIn(concept, country).flatMap((brand) => catalogueOf({ concept: brand, country }));
  if (ending === '_query_suggestions') return suggestionRecords(products);
  if (!ending) return productRecords(products, country);
  const order = sortings[ending];
  if (!order) return undefined;
  const places = new Map(
    [...products].sort((a, b) => order(a) - order(b)).map(({ code }, place) => [code, place] as const),
  );
  const placeOf = ({ objectID }: SearchRecord) => places.get(objectID.slice(0, 6)) ?? 0;
  return [...productRecords(products, country)].sort((a, b) => placeOf(a) - placeOf(b));
}

/**
 * The records behind an index name such as "prod_uae_orvella_Product_by_asc_price", made at first use.
 * Suggested queries have one index for all countries.
 */
export function findIndex(name: string): readonly SearchRecord[] | undefined {
  const parts = /^(?:prod|uat)_(?:(\w+)_)?([a-z]+)_(Product|Category)(\w*)$/.exec(name);
  if (!parts) return undefined;
  const [, place = 'uae', concept, kind, ending] = parts;
  const country = countryOf[place];
  if (!country || !concepts[concept]) return undefined;
  const records = known.get(name) ?? makeIndex(country, concept, kind, ending);
  if (records) known.set(name, records);
  return records;
}
