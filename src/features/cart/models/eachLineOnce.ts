import { Price } from '#/models/Price';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { sumOfAmounts } from '#/utils/sumOfAmounts';
import type { Entries } from './Entries';

/**
 * An offer may spread a line over two cards, which share its number: they become one, with the price of both.
 * A card without a number is a line of its own.
 */
export const eachLineOnce = (cards: readonly Entries[]): Entries[] =>
  cards.flatMap((card) => {
    const { entryNumber, totalPrice } = card;
    const parts = entryNumber < 0 ? [card] : cards.filter((other) => other.entryNumber === entryNumber);
    if (parts.length === 1) return card;
    if (parts[0] !== card) return [];
    const total = sumOfAmounts(parts.map((part) => part.totalPrice.value));
    return Object.assign(ObjectMapper.copy(card), {
      totalPrice: new Price(totalPrice.currencyIso, '', '', total),
    });
  });
