import { flag, model, number, required, settable, text, unset } from '#/utils/model';

export class StockModel extends model('StockModel', {
  stockLevel: settable(required(unset(number('stockLevel')))),
  isOutOfStock: settable(flag('isOutOfStock')),
  /** "inStock" or "outOfStock". */
  stockLevelStatus: unset(text('stockLevelStatus')),
}) {
  constructor(stockLevel?: number, stockLevelStatus?: string) {
    super({ stockLevel, stockLevelStatus });
  }

  static empty(): StockModel {
    return new StockModel(0, '');
  }
}
