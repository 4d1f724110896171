import { catalogueOf } from '../catalogue/catalogueOf';
import { findProduct } from '../catalogue/findProduct';
import { likeness } from '../catalogue/likeness';
import { lookOf } from '../catalogue/lookOf';
import type { Product } from '../catalogue/Product';
import { spreadOverCategories } from '../catalogue/spreadOverCategories';
import { findDepartment } from '../data/departments';
import type { Storefront } from '../storefront';

export type RailKind = 'you_may_also_like' | 'customers_also_viewed' | 'view_similar_products';

export interface Occasion {
  /** The products being looked at or bought. */
  readonly codes: readonly string[];
  /** Where the shopper browses; it counts when there are no products. */
  readonly department?: string;
}

/** An engine knows nothing of a product that its feed lacks. */
export const knownProducts = ({ country }: Storefront, codes: readonly string[]): Product[] =>
  codes.flatMap((code) => {
    try {
      return [findProduct(country, code).product];
    } catch {
      return [];
    }
  });

/** What fits the occasion, best first; never what the shopper already has in hand. */
export function recommend(storefront: Storefront, kind: RailKind, occasion: Occasion): Product[] {
  const seeds = knownProducts(storefront, occasion.codes);
  const looks = new Set(seeds.map((seed) => `${seed.department.code} ${lookOf(seed)}`));
  /** Some goods lie in two categories of a department; a rail shows them once. */
  const isNewLook = (product: Product) => {
    const look = `${product.department.code} ${lookOf(product)}`;
    return !looks.has(look) && looks.add(look);
  };
  const popular = catalogueOf(storefront)
    .filter(({ colors, specials }) => !specials && colors[0].stock > 0)
    .filter(isNewLook)
    .sort((a, b) => b.reviews - a.reviews);
  const closeness = (product: Product) => Math.max(0, ...seeds.map((seed) => likeness(seed, product)));
  // What others viewed stays in the order of its popularity.
  const priceGap = ({ price }: Product) =>
    kind === 'customers_also_viewed' ? 0 : Math.abs(price - seeds[0].price);
  const fitting = popular
    .filter((product) => closeness(product) > 0)
    .sort((a, b) => closeness(b) - closeness(a) || priceGap(a) - priceGap(b));
  if (kind === 'view_similar_products') return fitting.filter((product) => closeness(product) > 1);
  if (fitting.length > 0) return kind === 'customers_also_viewed' ? fitting : spreadOverCategories(fitting);

  const code = findDepartment(occasion.department ?? 'cross', storefront.concept, storefront.country)?.code;
  // By rating, since the editors have a rail of the best sellers on the same page.
  const bestRated = [...popular].sort((a, b) => b.rating - a.rating || a.age - b.age);
  const inDepartment = bestRated.filter(({ department }) => department.code === code);
  return spreadOverCategories(inDepartment.length > 0 ? inDepartment : bestRated);
}
