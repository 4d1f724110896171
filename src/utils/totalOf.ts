import { sumOfAmounts } from './sumOfAmounts';

interface Line {
  readonly price?: number;
  readonly quantity?: number;
}

/** What goods cost together; nothing when the price of one is missing. */
export const totalOf = (lines: readonly Line[]): number | undefined =>
  lines.some(({ price }) => price === undefined)
    ? undefined
    : sumOfAmounts(lines.map(({ price = 0, quantity = 1 }) => price * quantity));
