/** What is known of the warehouse that serves the shopper's city. */
export interface Warehouse {
  /** -1 when no warehouse applies. */
  readonly warehouseStockLevel?: number;
  /** Saudi Arabia, and the brand delivers this product itself, city by city. */
  readonly isKSAVprt?: boolean;
  readonly selectedWarehouse?: string | null;
  /** Some cities have no warehouse: nothing is sold there. */
  readonly selectedCity?: string;
}

export interface Delivery extends Warehouse {
  readonly selectedCity: string;
}

const plenty = 10;

const inForce = (own: number, { warehouseStockLevel = 0, isKSAVprt, ...chosen }: Warehouse) =>
  isKSAVprt && (chosen.selectedWarehouse || chosen.selectedCity) ? warehouseStockLevel : own;

/** How many there are of a choice whose own stock is `own`. The three counts differ on purpose. */
export const StockRules = {
  /** For the quantity's stepper. */
  inForce,
  /** For the stock line and "notify me": an empty warehouse is sold out, in whatever country. */
  available: (own: number, warehouse: Warehouse): number =>
    warehouse.warehouseStockLevel ? inForce(own, warehouse) : 0,
  /** For the buttons that sell. */
  sellable: (own: number, { selectedCity, isKSAVprt, warehouseStockLevel = 0 }: Delivery): number =>
    selectedCity && isKSAVprt ? warehouseStockLevel : own,

  warehouseLevel: (stocks: readonly { key: string; value: number }[], warehouse?: string | null): number =>
    stocks.find(({ key }) => key === warehouse)?.value ?? -1,

  isLow: (level: number): boolean => level < plenty,
  textKey(level: number) {
    if (level < 1) return 'discovery:soldOut';
    return level < plenty ? 'discovery:orderNowLowStock' : 'discovery:inStockOnline';
  },
};
