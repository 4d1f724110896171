import type { Badge, Product } from './Product';

export const discountOf = ({ price, wasPrice }: Product): number => Math.round((1 - price / wasPrice) * 100);

/** What stands on a product's picture: its own badge, else how much cheaper it became. */
export function badgesOf(product: Product): Badge[] {
  const discount = discountOf(product);
  if (product.badge) return [product.badge];
  if (discount < 20) return [];
  return [{ code: 'sale', title: { en: `${discount}% off`, ar: `خصم ${discount}%` }, style: 'red-sale' }];
}
