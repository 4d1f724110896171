import { regions } from '../data/places';
import type { Found } from './findProduct';

/** Makkah has the last two of every large item, Madinah none. */
const scarce: Readonly<Record<string, number>> = { 'SA-02': 2, 'SA-03': 0 };

/** A colour's stock by warehouse. Saudi Arabia counts only what the brand delivers itself, city by city. */
export function warehousesOf(
  { product, variant: { stock } }: Pick<Found, 'product' | 'variant'>,
  country: string,
): Record<string, number> {
  if (country !== 'sa') return { [`${country.toUpperCase()}-WH1`]: stock };
  if (product.specials?.role !== 'large') return {};
  return Object.fromEntries(
    regions
      .filter((region) => region.country === country)
      .map(({ isocode }) => [`WH-${isocode}`, Math.min(stock, scarce[isocode] ?? stock)]),
  );
}
