import type { Brand } from '../Brand';
import type { CountryCode } from '../countryFacts';
import { isLaterBrand } from './isLaterBrand';

export type GulfCountry = Exclude<CountryCode, 'in'>;

const countries: Record<GulfCountry, string> = {
  ae: 'uae',
  bh: 'bh',
  eg: 'egy',
  kw: 'kwt',
  om: 'omn',
  qa: 'qa',
  sa: 'sa',
};

/** Names of a storefront's search indexes. Favourites of most brands are looked up in the multi-brand store. */
export const searchIndexes = (environment: 'prod' | 'uat', country: GulfCountry, brand: Brand) => {
  const prefix = `${environment}_${countries[country]}`;
  const isLater = isLaterBrand(brand);
  return {
    indexPrefix: isLater && country === 'qa' ? `${prefix}t` : prefix,
    productIndex: `${prefix}_${brand}_Product`,
    categoryIndex: `${prefix}_${brand}_Category`,
    ...(!isLater && {
      favouritesProductIndex: `${prefix}_${brand === 'quillon' ? brand : 'dastrel'}_Product`,
    }),
  };
};
