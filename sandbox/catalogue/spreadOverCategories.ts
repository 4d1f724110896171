import type { Product } from './Product';

/** The best of each category first, then the second best of each, and so on. */
export function spreadOverCategories(products: readonly Product[]): Product[] {
  const taken = new Map<string, number>();
  return products
    .map((product) => {
      const round = taken.get(product.category.code) ?? 0;
      taken.set(product.category.code, round + 1);
      return { product, round };
    })
    .sort((a, b) => a.round - b.round)
    .map(({ product }) => product);
}
