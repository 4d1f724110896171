import { type Found, findProduct } from '../catalogue/findProduct';
import { type Promotion, promotionOf, promotions } from '../catalogue/promotionOf';
import type { Cart, Line } from './Cart';
import { Money } from './Money';

/** Pieces of one line that cost the same. Amounts are coins. */
export interface Share {
  readonly entryNumber: number;
  readonly line: Line;
  readonly found: Found;
  readonly quantity: number;
  /** Before any reduction. */
  readonly base: number;
  /** What the promotion takes off. */
  readonly saved: number;
  readonly total: number;
}

/** What the basket shows as one card. */
export interface OfferGroup {
  readonly shares: readonly Share[];
  readonly promotion?: Promotion;
  readonly isApplied: boolean;
}

type Goods = Pick<Share, 'entryNumber' | 'line' | 'found'>;

const piecesOf = (goods: readonly Goods[]) => goods.reduce((sum, { line }) => sum + line.quantity, 0);

/**
 * How many pieces a promotion takes of which of its lines. A bundle takes as many of each of its products, the
 * suite as many of each colour.
 */
function poolsOf(promotion: Promotion, bound: readonly Goods[]) {
  const bundle = bound[0].found.product.specials?.bundle;
  if (!bundle && promotion !== promotions.suite)
    return [{ goods: bound, room: piecesOf(bound) - (piecesOf(bound) % promotion.pieces) }];
  const parts = bundle
    ? bundle.codes.map((code) => bound.filter(({ found }) => code.startsWith(found.product.code)))
    : bound.map((goods) => [goods]);
  const room = Math.min(...parts.map(piecesOf));
  return parts.map((goods) => ({ goods, room }));
}

/** What a line can earn beside the others. */
function promotionAmong(all: readonly Goods[], { found: { product } }: Goods): Promotion | undefined {
  const colors = all.filter(({ found }) => found.product === product);
  const isSuite = product.specials?.role === 'large' && colors.length > 1;
  return isSuite ? promotions.suite : promotionOf(product);
}

/**
 * The lines as their promotions bind them, in the order of the cart. A promotion takes as many pieces as fill
 * it and leaves the rest at the full price, so one line can stand in two groups.
 */
export function offerGroups({ country, lines }: Cart): OfferGroup[] {
  const money = new Money(country);
  const all = lines.map((line, entryNumber) => ({
    entryNumber,
    line,
    found: findProduct(country, line.code),
  }));
  const share = (goods: Goods, quantity: number, percent = 0): Share => {
    const { price, wasPrice } = goods.found.product;
    const full = money.ofDirhams(price) * quantity;
    const saved = Math.round((full * percent) / 100);
    return { ...goods, quantity, base: money.ofDirhams(wasPrice) * quantity, saved, total: full - saved };
  };

  return all.flatMap((first): OfferGroup[] => {
    const promotion = promotionAmong(all, first);
    if (!promotion || promotion.pieces === 1) {
      const shares = [share(first, first.line.quantity, promotion?.percent)];
      return [{ shares, promotion, isApplied: !!promotion }];
    }

    const { concept } = first.found.product;
    const bound = all.filter(
      (it) => promotionAmong(all, it) === promotion && it.found.product.concept === concept,
    );
    if (bound[0] !== first) return [];
    // No list shows what would complete a suite.
    const missed = promotion === promotions.suite ? undefined : promotion;
    const inside: Share[] = [];
    const outside: OfferGroup[] = [];
    for (const pool of poolsOf(promotion, bound))
      for (const goods of pool.goods) {
        const taken = Math.min(pool.room, goods.line.quantity);
        const left = goods.line.quantity - taken;
        pool.room -= taken;
        if (taken > 0) inside.push(share(goods, taken, promotion.percent));
        if (left > 0) outside.push({ shares: [share(goods, left)], promotion: missed, isApplied: false });
      }
    return inside.length > 0 ? [{ shares: inside, promotion, isApplied: true }, ...outside] : outside;
  });
}
