/** Dinars have three decimals, no currency of the shop has more. */
const smallestUnits = 1000;

/** Adds money without binary residue: 19.9 and 29.9 give 49.8. */
export const sumOfAmounts = (amounts: readonly number[]): number =>
  amounts.reduce((sum, amount) => sum + Math.round(amount * smallestUnits), 0) / smallestUnits;
