import { sumOfAmounts } from '#/utils/sumOfAmounts';

interface Facts {
  /** The subtotal from which delivery is free. */
  readonly amount: number;
  readonly subtotal: number;
  /** The percentage from which the shopper is shown how little is missing. */
  readonly threshold: number;
  readonly visible: boolean;
}

export type FreeShipping =
  | { readonly banner: 'reached' | 'regular' }
  | { readonly banner: 'progress'; readonly percent: number; readonly remaining: number };

export function freeShipping({ amount, subtotal, threshold, visible }: Facts): FreeShipping | undefined {
  if (!threshold || !visible || !subtotal) return undefined;
  if (subtotal >= amount) return { banner: 'reached' };
  const percent = (100 * subtotal) / amount;
  if (percent < threshold) return { banner: 'regular' };
  return { banner: 'progress', percent, remaining: sumOfAmounts([amount, -subtotal]) };
}
