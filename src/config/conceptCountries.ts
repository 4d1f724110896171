import type { CountryCode } from './countryFacts';

interface ConceptCountries {
  /** Where the brand may be used: a stored or shared country counts only if it stands here. */
  readonly served: readonly CountryCode[];
  /** What the country screens offer, in this order. */
  readonly offered: readonly CountryCode[];
}

/** Brands without a row of their own are offered here and served nowhere. */
export const usualCountries: readonly CountryCode[] = ['ae', 'sa', 'bh', 'kw'];

/** Outside the India region. */
export const conceptCountries: Readonly<Record<string, ConceptCountries>> = {
  orvella: { served: ['ae', 'bh', 'kw', 'sa'], offered: ['ae', 'sa'] },
  nimbra: { served: ['ae', 'kw', 'sa'], offered: ['ae', 'sa', 'kw'] },
  dastrel: { served: ['ae', 'bh', 'kw', 'sa', 'qa', 'om'], offered: ['ae', 'sa', 'bh', 'kw', 'qa', 'om'] },
  quillon: { served: ['ae', 'bh', 'sa'], offered: ['ae', 'sa', 'bh'] },
  elphin: { served: ['bh'], offered: usualCountries },
  brasko: { served: ['ae', 'bh', 'kw', 'sa'], offered: ['ae', 'sa'] },
  tamsik: { served: ['ae', 'bh', 'kw', 'sa'], offered: usualCountries },
  vorn: {
    served: ['ae', 'bh', 'kw', 'sa', 'qa', 'eg', 'om'],
    offered: ['ae', 'sa', 'bh', 'kw', 'qa', 'eg', 'om'],
  },
  karvel: {
    served: ['ae', 'bh', 'kw', 'sa', 'qa', 'eg', 'om'],
    offered: ['ae', 'sa', 'bh', 'kw', 'qa', 'eg', 'om'],
  },
};
