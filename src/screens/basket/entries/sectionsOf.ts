import { CartUtils } from '#/features/cart/CartUtils';
import type { Entries } from '#/features/cart/models/Entries';
import type { EntriesSectionList } from '#/features/cart/models/EntriesSectionList';
import type { Waiting } from '#/features/cart/WaitingLines';

export type Line = ReturnType<typeof lineOf>;
export type Card = ReturnType<typeof cardOf>;
export type Section = ReturnType<typeof sectionsOf>[number];

// Without the entry number: it changes for every line behind one that is removed.
const lineOf = (entry: Entries, waiting: Waiting) => ({
  code: entry.productCode,
  name: entry.productName,
  picture: entry.thumbnailImage,
  color: entry.firstProductVariant?.color,
  size: entry.firstProductVariant?.size,
  quantity: entry.quantity,
  ...entry.price,
  stockLevel: entry.stockLevel,
  totalStock: entry.totalStockWithQuantity,
  threshold: entry.product.threshold,
  isOutOfStock: entry.product.stock?.isOutOfStock ?? false,
  isUpdateable: entry.updateable,
  isNonReturnable: entry.product.isProductNonReturnable,
  waiting: waiting[entry.productCode],
});

function cardOf(entry: Entries, waiting: Waiting) {
  const lines = entry.items.filter(({ productCode }) => productCode).map((item) => lineOf(item, waiting));
  return {
    lines,
    isGroup: entry.hasEntries,
    // A group's offer may no longer hold once one of its products has gone.
    offer: lines.some((line) => line.waiting) ? undefined : CartUtils.getPromotionContent(entry, true),
  };
}

/** What the list shows, as plain values: a card whose values are the same as before is not drawn again. */
export const sectionsOf = (sections: readonly EntriesSectionList[], waiting: Waiting) =>
  sections.map(({ concept: { code, name, imageUrl }, data }) => {
    // A promotion may show one product in several cards.
    const seen = new Map<string, number>();
    const keyOf = ({ lines: [first] }: Card) => {
      seen.set(first.code, (seen.get(first.code) ?? 0) + 1);
      return `${first.code}-${seen.get(first.code)}`;
    };
    const cards = data.map((entry) => cardOf(entry, waiting)).filter(({ lines }) => lines.length > 0);
    return {
      key: code,
      title: name,
      logo: imageUrl,
      data: cards.map((card) => ({ ...card, key: keyOf(card) })),
    };
  });
