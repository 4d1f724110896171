import { decimalsOf } from './decimalsOf';

/** Whether both are the same in the currency's coins: an amount may come with more decimals than can be charged. */
export const isSameAmount = (one: number, other: number, currencyIso: string): boolean =>
  Math.abs(one - other) * 10 ** decimalsOf(currencyIso) < 0.5;
