import { BasketLines } from '#/features/cart/BasketLines';
import { CartUtils } from '#/features/cart/CartUtils';
import type { Entries } from '#/features/cart/models/Entries';
import type { EntriesSectionList } from '#/features/cart/models/EntriesSectionList';
import type { Waiting } from '#/features/cart/WaitingLines';

export type Line = ReturnType<typeof lineOf>;
export type Card = ReturnType<typeof cardOf>;
export type Section = ReturnType<typeof sectionsOf>[number];

// Without the entry number: it changes for every line behind one that is removed.
const valuesOf = (entry: Entries) => ({
  code: entry.productCode,
  favouriteCode: entry.product.colorVariantCode || entry.productCode,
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
});

function lineOf(entry: Entries, all: readonly Entries[], waiting: Waiting) {
  const lines = BasketLines.linesOf(all, entry.productCode);
  // A promotion may show one product in several cards.
  const id = `${entry.productCode}-${lines.flat().indexOf(entry)}`;
  const place = lines.findIndex(([{ entryNumber }]) => entryNumber === entry.entryNumber);
  const pieces = BasketLines.piecesOf(lines[place]);
  /** `place` is the line's among those of its product; `pieces` counts those in its other cards too. */
  return { ...valuesOf(entry), id, waiting: waiting[id], place, pieces };
}

function cardOf(entry: Entries, all: readonly Entries[], waiting: Waiting) {
  const lines = entry.items
    .filter(({ productCode }) => productCode)
    .map((item) => lineOf(item, all, waiting));
  return {
    lines,
    isGroup: entry.hasEntries,
    // A group's offer may no longer hold once one of its products has gone.
    offer: lines.some((line) => line.waiting) ? undefined : CartUtils.getPromotionContent(entry, true),
  };
}

/** What the list shows, as plain values: a card whose values are the same as before is not drawn again. */
export function sectionsOf(sections: readonly EntriesSectionList[], waiting: Waiting) {
  const all = sections.flatMap(({ data }) => data.flatMap(({ items }) => items));
  return sections.map(({ concept: { code, name, imageUrl }, data }) => {
    const cards = data.map((entry) => cardOf(entry, all, waiting)).filter(({ lines }) => lines.length > 0);
    return {
      key: code,
      title: name,
      logo: imageUrl,
      data: cards.map((card) => ({ ...card, key: card.lines[0].id })),
    };
  });
}
