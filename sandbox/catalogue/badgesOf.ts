import type { Badge, Product } from './Product';

export const discountOf = ({ price, wasPrice }: Product): number => Math.round((1 - price / wasPrice) * 100);

/** What stands on a product's picture: its own badge, else how much cheaper it became. A few show both. */
export function badgesOf(product: Product): Badge[] {
  const { badge, specials } = product;
  const own = badge ? [badge] : [];
  const hasRoom = !badge || badge.code === 'bestseller' || !!specials;
  const discount = discountOf(product);
  if (discount < 20 || !hasRoom) return own;
  const title = { en: `${discount}% off`, ar: `خصم ${discount}%` };
  return [...own, { code: 'sale', title, style: 'red-sale', corner: badge ? '4' : '3' }];
}
