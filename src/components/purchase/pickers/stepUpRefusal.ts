import { orderLimit } from '#/features/product/orderLimit';

export interface Stepping {
  readonly quantity: number;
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
  const limit = orderLimit(threshold);
  if (quantity >= limit) return limit;
  return quantity >= stock.stockLevel ? quantity : undefined;
}
