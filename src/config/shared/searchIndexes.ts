import { type Brand, brands } from '../brands';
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

/** Names of a storefront's search indexes. Favourites are looked up in the multi-brand store if it sells the brand. */
export const searchIndexes = (environment: 'prod' | 'uat', country: GulfCountry, brand: Brand) => {
  const prefix = `${environment}_${countries[country]}`;
  const isLater = isLaterBrand(brand);
  return {
    indexPrefix: isLater && country === 'qa' ? `${prefix}t` : prefix,
    productIndex: `${prefix}_${brand}_Product`,
    categoryIndex: `${prefix}_${brand}_Category`,
    ...(!isLater && {
      favouritesProductIndex: `${prefix}_${brands[brand].isSoldByDastrel ? 'dastrel' : brand}_Product`,
    }),
  };
};
