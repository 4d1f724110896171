import type { Line } from '../../sandbox/cart/Cart';
import { plainGoods } from '../../sandbox/cart/plainGoods';

/** Lines of so many products that no promotion touches. */
export const plainLines = (count: number, quantity = 1, country = 'ae'): Line[] =>
  plainGoods(`orvella${country}`, count).map((code) => ({ code, quantity }));
