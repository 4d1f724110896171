import type { Text } from './countries';
import type { Area, Region } from './places';
import { quartersOf } from './quarters';

export interface Shop {
  /** Its name at the backend. */
  readonly name: string;
  readonly number: string;
  readonly concept: string;
  readonly region: Region;
  readonly area: Area;
  readonly title: Text;
}

/** One shop of the brand in each of the country's larger areas. */
export const allShopsOf = (country: string, concept: string): Shop[] =>
  quartersOf(country)
    .filter(({ region, area }) => region.areas.indexOf(area) < 2)
    .slice(0, 8)
    .map(({ region, area }, index) => ({
      name: `${concept}-${area.code.toLowerCase()}`,
      number: String(101 + index),
      concept,
      region,
      area,
      title: { en: `${area.name.en} Mall`, ar: `مول ${area.name.ar}` },
    }));

/** Those in which an order can be collected: none in India. */
export const shopsOf = (country: string, concept: string): Shop[] =>
  country === 'in' ? [] : allShopsOf(country, concept);
