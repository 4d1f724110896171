import type { InlineFilter } from './inlineFilters';

export const columns = 2;
const sectionSize = 14;

export type GridRow<Product> =
  | { readonly kind: 'products'; readonly start: number; readonly products: readonly Product[] }
  | { readonly kind: 'filter'; readonly filter: InlineFilter };

/** The products line by line, with the next filter after each full section for as long as there are filters. */
export function gridRows<Product>(
  products: readonly Product[],
  filters: readonly InlineFilter[],
): GridRow<Product>[] {
  const rows: GridRow<Product>[] = [];
  for (let start = 0; start < products.length; start += columns) {
    const end = Math.min(start + columns, products.length);
    rows.push({ kind: 'products', start, products: products.slice(start, end) });
    const filter = end % sectionSize === 0 && filters[end / sectionSize - 1];
    if (filter) rows.push({ kind: 'filter', filter });
  }
  return rows;
}
