export interface Stepping {
  readonly quantity: number;
  /** The most that one order may take; no cap at 0 or less. */
  readonly threshold: number;
  /** The variant's own, also where a warehouse's is shown. */
  readonly stock: { readonly stockLevel: number };
  readonly hasSizeVariants: boolean;
  readonly isSizeSelected: boolean;
}

/** Why the quantity cannot rise: no size is chosen, or it has reached this limit. Nothing when it can. */
export function stepUpRefusal({
  quantity,
  threshold,
  stock,
  ...size
}: Stepping): 'size' | number | undefined {
  if (size.hasSizeVariants && !size.isSizeSelected) return 'size';
  if (threshold > 0 && quantity >= threshold) return threshold;
  return quantity >= stock.stockLevel ? quantity : undefined;
}
