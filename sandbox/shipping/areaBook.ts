import { regions } from '../data/places';
import { invalid } from '../refusal';

export interface AreaService {
  readonly isNextDay: boolean;
  readonly isSameDay: boolean;
  readonly largeItems: 'slots' | 'later' | 'courier' | 'refused';
  /** The products that cannot reach the area, or "even" for those with an even number. */
  readonly missing: readonly string[] | 'even';
}

/**
 * A country's first region is served best. In its second, the second area's large items are scheduled by phone
 * and the third's come by courier. Its third region gets none, and its second area only half of all else.
 */
function usualService(country: string, region: number, area: number): AreaService {
  const inSecondRegion = (['slots', 'later', 'courier'] as const)[area] ?? 'slots';
  return {
    isNextDay: region === 0,
    isSameDay: region === 0 && country === 'ae',
    largeItems: region === 1 ? inSecondRegion : region === 2 ? 'refused' : 'slots',
    missing: region === 2 && area === 1 ? 'even' : [],
  };
}

/** What delivery can do in each area. */
class AreaBook {
  readonly changes = new Map<string, Partial<AreaService>>();

  find(country: string, code = '') {
    const known = regions.filter((region) => region.country === country);
    for (const [place, { areas, isocode }] of known.entries()) {
      const index = areas.findIndex((area) => area.code === code);
      if (index < 0) continue;
      const service = { ...usualService(country, place, index), ...this.changes.get(code) };
      const lacks = (product: string) =>
        service.missing === 'even'
          ? Number(product.slice(0, 6)) % 2 === 0
          : service.missing.includes(product);
      return { ...service, code, region: isocode, lacks };
    }
    throw invalid('area', `Unknown area "${code}"`);
  }
}

export type ServedArea = ReturnType<AreaBook['find']>;

export const areaBook = () => new AreaBook();
