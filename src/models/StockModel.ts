import { flag, model, number, settable, text, unset } from '#/utils/model';

/** What counts for goods that are always in stock: they come without a number. */
const alwaysInStock = 99;

export class StockModel extends model('StockModel', {
  storedLevel: settable(unset(number('stockLevel'))),
  isOutOfStock: settable(flag('isOutOfStock')),
  /** "inStock" or "outOfStock". */
  stockLevelStatus: unset(text('stockLevelStatus')),
}) {
  constructor(stockLevel?: number, stockLevelStatus?: string) {
    super({ storedLevel: stockLevel, stockLevelStatus });
  }

  get stockLevel(): number {
    const isGiven = Object.hasOwn(this, 'storedLevel');
    return !isGiven && this.stockLevelStatus === 'inStock' ? alwaysInStock : this.storedLevel;
  }
  set stockLevel(level: number) {
    this.storedLevel = level;
  }

  static empty(): StockModel {
    return new StockModel(0, '');
  }
}
