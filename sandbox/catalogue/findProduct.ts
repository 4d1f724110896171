import { concepts } from '../data/concepts';
import { notFound } from '../refusal';
import { everythingOf } from './catalogueOf';
import type { ColorVariant, Product } from './Product';

export interface Found {
  readonly product: Product;
  readonly variant: ColorVariant;
  /** The code of the asked-for size, if it was one. */
  readonly sizeCode?: string;
}

/** A product of any brand in the country, by its own code or that of a colour or a size, at that size's price. */
export function findProduct(country: string, code: string): Found {
  const concept = Object.keys(concepts)[Number(code.slice(0, 2)) - 11];
  const product =
    concept && everythingOf({ concept, country }).find((known) => known.code === code.slice(0, 6));
  const variant =
    product && (product.colors.find((color) => color.code === code.slice(0, 8)) ?? product.colors[0]);
  const isKnown =
    variant && [product.code, variant.code, ...variant.sizes.map((size) => size.code)].includes(code);
  if (!isKnown) throw notFound('pdp.product.notfound', code);
  const price = variant.sizes.find((size) => size.code === code)?.price;
  return {
    product: price ? { ...product, price, wasPrice: price } : product,
    variant,
    sizeCode: code.length > 8 ? code : undefined,
  };
}
