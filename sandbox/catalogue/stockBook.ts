import type { Found } from './findProduct';
import type { ColorVariant, Product } from './Product';

/**
 * What is left of the goods, where that differs from the catalogue. The basket reads it, and so does whatever
 * else tells of stock: `state.part(stockBook).stocked(findProduct(country, code))`. Tests write it with
 * `POST /sandbox/control/stock {code, level}`.
 */
export class StockBook {
  private readonly levels = new Map<string, number>();

  /** The code of a product or a colour stands for each of its sizes. */
  set(code: string, level: number): void {
    for (const known of this.levels.keys()) if (known.startsWith(code)) this.levels.delete(known);
    this.levels.set(code, level);
  }

  /** Whether any level of this product was written. */
  knows(productCode: string): boolean {
    for (const code of this.levels.keys()) if (code.startsWith(productCode)) return true;
    return false;
  }

  /** The same find with today's stock in all its colours and sizes. */
  stocked<F extends Found>(found: F): F {
    const colors = found.product.colors.map((color) => this.stockedColor(found.product, color));
    const variant = colors.find(({ code }) => code === found.variant.code);
    return { ...found, product: { ...found.product, colors }, variant };
  }

  /** How many can be bought of the size, or of the colour that has no sizes. */
  levelOf({ product, variant, sizeCode }: Found): number {
    const { sizes, stock } = this.stockedColor(product, variant);
    return sizes.find(({ code }) => code === sizeCode)?.stock ?? stock;
  }

  private stockedColor(product: Product, color: ColorVariant): ColorVariant {
    const ofColor = this.levels.get(color.code) ?? this.levels.get(product.code);
    if (color.sizes.length === 0) return { ...color, stock: ofColor ?? color.stock };
    const sizes = color.sizes.map((size) => ({
      ...size,
      stock: this.levels.get(size.code) ?? ofColor ?? size.stock,
    }));
    return { ...color, sizes, stock: sizes.reduce((sum, { stock }) => sum + stock, 0) };
  }
}

export const stockBook = () => new StockBook();
