import { discountOf } from '../catalogue/badgesOf';
import { catalogueOf } from '../catalogue/catalogueOf';
import type { Product } from '../catalogue/Product';
import { railAnswer } from '../catalogue/productAnswer';
import { spreadOverCategories } from '../catalogue/spreadOverCategories';
import type { PageContext } from './PageContext';

const orders = {
  new: ({ age }: Product) => age,
  popular: ({ reviews }: Product) => -reviews,
  small: ({ price }: Product) => price,
  sale: (product: Product) => -discountOf(product),
} as const;

/** The best products of the page's department for a rail, each from another category while there are any. */
export function railProducts(context: PageContext, rail: keyof typeof orders): readonly object[] {
  const { department, storefront } = context;
  const order = orders[rail];
  const ranked = catalogueOf(storefront)
    .filter((product) => department.code === 'cross' || product.department.code === department.code)
    .filter(({ colors, badge }) => colors[0].stock > 0 && badge?.code !== 'clearance')
    .sort((a, b) => order(a) - order(b));
  return spreadOverCategories(ranked)
    .slice(0, 10)
    .map((product) => railAnswer({ product, variant: product.colors[0] }, context));
}
