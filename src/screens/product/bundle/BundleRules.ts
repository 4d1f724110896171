/*
 * Decides what a row of the bundle looks like after each step: open makes it, withColour and
 * withSize change it, and lines turns the rows into cart lines. The functions return new objects
 * and leave the given row untouched, so they fit React state updates. Stock is judged anew at each
 * step, by the wanted quantity against a warehouse or by a plain stock figure.
 */
import { StockRules } from '#/components/purchase/StockRules';
import type { SearchProduct } from '#/features/search/models/SearchProduct';
import type { ProductDetail } from '#/models/ProductDetail';
import type { Variant } from '#/models/Variant';
import type { BundleProduct } from './bundleOf';

/** Where the bundle is to go. */
export interface Destination {
  readonly isSA: boolean;
  readonly isKsaVprt: boolean;
  readonly selectedCity: string;
  readonly selectedWarehouse?: string;
}

/** One product of the open bundle. The request is read off the rows, so it holds what they show. */
export interface BundleRow extends BundleProduct {
  readonly colour: SearchProduct;
  /**
   * Belongs to the current colour; a new colour clears it.
   */
  readonly size?: Variant;
  /** Of the chosen colour, once they were needed. */
  readonly details?: ProductDetail;
  readonly imageUrl: string;
  readonly isOutOfStock: boolean;
}

/**
 * Reads the loaded details if there are any, else the search result of the colour.
 */
const warehouseLevel = ({ details, colour }: BundleRow, { selectedWarehouse }: Destination): number =>
  StockRules.warehouseLevel((details ?? colour).stockWarehouseDetails, selectedWarehouse);
const isSoldByWarehouse = ({ product }: BundleProduct, { isSA }: Destination) =>
  isSA && product.stockWarehouseDetails.length > 0;
/**
 * A product without sizes never lacks one.
 */
const lacksSize = ({ product, size }: BundleRow): boolean => product.size.length > 0 && !size;

export const BundleRules = {
  warehouseLevel,
  lacksSize,

  // By warehouse, a quantity of 2 against a level of 2 is in stock, and against 1 it is out.
  // Otherwise inStock alone decides, and 0 or undefined means out.
  open(item: BundleProduct, to: Destination): BundleRow {
    const { product, quantity } = item;
    const row = {
      ...item,
      colour: product,
      imageUrl: product.imageSquare,
      isOutOfStock: !product.inStock,
    };
    return isSoldByWarehouse(item, to) ? { ...row, isOutOfStock: quantity > warehouseLevel(row, to) } : row;
  },

  // The level must be read from next: row still holds the details of the previous colour. If the
  // new colour has no picture, the old one stays.
  withColour(row: BundleRow, colour: SearchProduct, details: ProductDetail, to: Destination): BundleRow {
    const next = { ...row, colour, details, size: undefined, imageUrl: details.imageUrls[0] ?? row.imageUrl };
    const isCounted = isSoldByWarehouse(row, to) && row.product.isConceptDelivery;
    return { ...next, isOutOfStock: isCounted && row.quantity > warehouseLevel(next, to) };
  },

  // When the warehouse does not count, the size's own level decides: 0 is out, 1 is in.
  withSize(row: BundleRow, size: Variant, to: Destination): BundleRow {
    const isCounted = to.selectedCity !== '' && to.isKsaVprt && row.product.isConceptDelivery;
    return {
      ...row,
      size,
      isOutOfStock: isCounted ? row.quantity > warehouseLevel(row, to) : size.stock.stockLevel < 1,
    };
  },

  // Without a chosen size the colour's id is sent, and a product that has no sizes counts as
  // having its size selected.
  lines: (rows: readonly BundleRow[]) =>
    rows.map((row) => ({
      productCode: row.size?.code ?? row.colour.id,
      quantity: row.quantity,
      isSizeSelected: !lacksSize(row),
    })),
};
