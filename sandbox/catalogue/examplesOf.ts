import { shopper } from '../customers';
import { storefrontOfSite } from '../storefront';
import { catalogueOf } from './catalogueOf';
import { random } from './random';

/** Codes of products that the customer with the full account has to do with; others begin with none. */
export function examplesOf(purpose: string, customer: string, site: string, count: number): string[] {
  if (customer !== shopper.email) return [];
  const inStock = catalogueOf(storefrontOfSite(site)).filter(({ colors }) => colors[0].stock > 3);
  return random(purpose)
    .shuffled(inStock)
    .slice(0, count)
    .map(({ colors }) => colors[0].code);
}
