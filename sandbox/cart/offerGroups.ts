import { type Found, findProduct } from '../catalogue/findProduct';
import { type Promotion, promotionOf } from '../catalogue/promotionOf';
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

/**
 * The lines as their promotions bind them, in the order of the cart. A promotion takes as many pieces as fill
 * it and leaves the rest at the full price, so one line can stand in two groups.
 */
export function offerGroups({ country, lines }: Cart): OfferGroup[] {
  const money = new Money(country);
  const known = lines.map((line, entryNumber) => {
    const found = findProduct(country, line.code);
    return { entryNumber, line, found, promotion: promotionOf(found.product) };
  });
  const share = (of: (typeof known)[number], quantity: number, percent = 0): Share => {
    const { price, wasPrice } = of.found.product;
    const saved = Math.round((money.ofDirhams(price) * percent) / 100) * quantity;
    const total = money.ofDirhams(price) * quantity - saved;
    return { ...of, quantity, base: money.ofDirhams(wasPrice) * quantity, saved, total };
  };

  return known.flatMap((first): OfferGroup[] => {
    const { promotion, line } = first;
    if (!promotion || promotion.pieces === 1)
      return [
        { shares: [share(first, line.quantity, promotion?.percent)], promotion, isApplied: !!promotion },
      ];

    const { concept } = first.found.product;
    const bound = known.filter((it) => it.promotion === promotion && it.found.product.concept === concept);
    if (bound[0] !== first) return [];
    const pieces = bound.reduce((sum, it) => sum + it.line.quantity, 0);
    let room = pieces - (pieces % promotion.pieces);
    const inside: Share[] = [];
    const outside: OfferGroup[] = [];
    for (const member of bound) {
      const taken = Math.min(room, member.line.quantity);
      const left = member.line.quantity - taken;
      room -= taken;
      if (taken > 0) inside.push(share(member, taken, promotion.percent));
      if (left > 0) outside.push({ shares: [share(member, left)], promotion, isApplied: false });
    }
    return inside.length > 0 ? [{ shares: inside, promotion, isApplied: true }, ...outside] : outside;
  });
}
