import type { Text } from './countries';
import { type Area, type Region, regions } from './places';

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
export const shopsOf = (country: string, concept: string): Shop[] =>
  regions
    .filter((region) => region.country === country)
    .flatMap((region) => region.areas.slice(0, 2).map((area) => ({ region, area })))
    .slice(0, 8)
    .map(({ region, area }, index) => ({
      name: `${concept}-${area.code.toLowerCase()}`,
      number: String(101 + index),
      concept,
      region,
      area,
      title: { en: `${area.name.en} Mall`, ar: `مول ${area.name.ar}` },
    }));
