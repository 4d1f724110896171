import type { CountryCode } from './countryFacts';
import type { Text } from './shared/Text';

interface BrandFacts {
  readonly name: Text;
  readonly logo: { readonly height: number; readonly width: number };
  /** One user group and one basket with the other apps of which this is said. */
  readonly sharesBasket?: true;
  /** The multi-brand store sells it as well, on a page of its own. */
  readonly isSoldByDastrel?: true;
}

interface AppFacts extends BrandFacts {
  /** Outside India: where the app may be used. A stored or shared country counts only if it stands here. */
  readonly served: readonly CountryCode[];
  /** What the country screens offer, where that is not the same countries in the same order. */
  readonly offered?: readonly CountryCode[];
  /** In India the brand has another app. */
  readonly hasIndianApp?: true;
}

export const usualCountries: readonly CountryCode[] = ['ae', 'sa', 'bh', 'kw'];

const apps = {
  orvella: {
    name: { en: 'Orvella', ar: 'أورفيلا' },
    logo: { height: 30, width: 85 },
    served: usualCountries,
    offered: ['ae', 'sa'],
    hasIndianApp: true,
    sharesBasket: true,
    isSoldByDastrel: true,
  },
  nimbra: {
    name: { en: 'Nimbra', ar: 'نيمبرا' },
    logo: { height: 28, width: 101 },
    served: ['ae', 'sa', 'kw'],
    sharesBasket: true,
    isSoldByDastrel: true,
  },
  dastrel: {
    name: { en: 'Dastrel', ar: 'داستريل' },
    logo: { height: 21, width: 110 },
    served: [...usualCountries, 'qa', 'om'],
    sharesBasket: true,
  },
  quillon: {
    name: { en: 'Quillon', ar: 'كويلون' },
    logo: { height: 36, width: 36 },
    served: ['ae', 'sa', 'bh'],
  },
  elphin: {
    name: { en: 'Elphin', ar: 'إلفين' },
    logo: { height: 28, width: 182 },
    served: ['bh'],
    offered: usualCountries,
    sharesBasket: true,
    isSoldByDastrel: true,
  },
  brasko: {
    name: { en: 'Brasko', ar: 'براسكو' },
    logo: { height: 29, width: 110 },
    served: usualCountries,
    offered: ['ae', 'sa'],
    sharesBasket: true,
    isSoldByDastrel: true,
  },
  tamsik: {
    name: { en: 'Tamsik', ar: 'تامسيك' },
    logo: { height: 34, width: 80 },
    served: usualCountries,
    sharesBasket: true,
    isSoldByDastrel: true,
  },
  vorn: {
    name: { en: 'Vorn', ar: 'فورن' },
    logo: { height: 31, width: 65 },
    served: [...usualCountries, 'qa', 'eg', 'om'],
    hasIndianApp: true,
  },
  karvel: {
    name: { en: 'Karvel', ar: 'كارفل' },
    logo: { height: 32, width: 149 },
    served: [...usualCountries, 'qa', 'eg', 'om'],
    hasIndianApp: true,
  },
} satisfies Readonly<Record<string, AppFacts>>;

export type Brand = keyof typeof apps;
export const brands: Readonly<Record<string, AppFacts>> = apps;

/** The tenth name has no app: only the multi-brand store sells it. */
const gaddro: BrandFacts = {
  name: { en: 'Gaddro', ar: 'جادرو' },
  logo: { height: 28, width: 185 },
  sharesBasket: true,
  isSoldByDastrel: true,
};

/** By its code in small letters, with or without an app. */
export function findBrand(code: string): BrandFacts | undefined {
  if (code === 'gaddro') return gaddro;
  return Object.hasOwn(brands, code) ? brands[code] : undefined;
}
