import type { Language } from '../storefront';

/** For whom goods are made: it decides their sizes, their prices and a word in their names. */
export type Audience = 'adults' | 'women' | 'men' | 'kids' | 'babies';

const years = '2-3 yrs, 4-5 yrs, 6-7 yrs, 8-9 yrs, 10-11 yrs';
const months = '0-3 months, 3-6 months, 6-12 months, 12-18 months';

const lines: Readonly<Record<string, string | Readonly<Record<Audience, string>>>> = {
  clothes: {
    adults: 'XS, S, M, L, XL',
    women: 'XS, S, M, L, XL',
    men: 'S, M, L, XL, XXL',
    kids: years,
    babies: months,
  },
  shoes: {
    adults: '37, 38, 39, 40, 41, 42, 43, 44',
    women: '36, 37, 38, 39, 40, 41',
    men: '40, 41, 42, 43, 44, 45',
    kids: '26, 28, 30, 32, 34',
    babies: '18, 19, 20, 21',
  },
  bed: '90 x 200 cm, 120 x 200 cm, 160 x 200 cm, 180 x 200 cm',
  rug: '80 x 150 cm, 120 x 180 cm, 160 x 230 cm',
  poster: '30 x 40 cm, 50 x 70 cm',
  luggage: '55 cm, 67 cm, 77 cm',
  volume: '50 ml, 100 ml',
};

export function sizesOf(row: string, audience: Audience): readonly string[] {
  const line = lines[row] ?? '';
  const list = typeof line === 'string' ? line : line[audience];
  return list ? list.split(', ') : [];
}

const arabicUnits: Readonly<Record<string, string>> = { cm: 'سم', ml: 'مل', x: '×' };
/** Arabic counts up to ten in the plural, and from eleven on in the singular. */
const arabicAges: Readonly<Record<string, readonly [plural: string, singular: string]>> = {
  yrs: ['سنوات', 'سنة'],
  months: ['أشهر', 'شهرًا'],
};

/** A size as a page in this language writes it; letters such as "XL" are the same in both. */
export function sizeName(size: string, language: Language): string {
  if (language === 'en') return size;
  const [, last, age] = /(\d+) (yrs|months)$/.exec(size) ?? [];
  if (age) return size.replace(age, arabicAges[age][Number(last) > 10 ? 1 : 0]);
  return size.replace(/[a-z]+/g, (unit) => arabicUnits[unit] ?? unit);
}

/** Under which of the search's keys a size can be chosen. */
export function sizeFacet(size: string): 'sizeYear' | 'sizeMonth' | 'sizeNumeric' | 'sizeSystem' {
  if (size.endsWith('yrs')) return 'sizeYear';
  if (size.endsWith('months')) return 'sizeMonth';
  return /^\d+$/.test(size) ? 'sizeNumeric' : 'sizeSystem';
}
