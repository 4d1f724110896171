import { flag, type ModelClass, many, model, one, settable, text } from '#/utils/model';
import type { DropdownOption } from './DropdownOption';
import { StockModel } from './StockModel';

/** One colour or size of a product; a colour holds its sizes as variants of its own. */
export class Variant extends model('Variant', {
  code: text('code'),
  hasSwatches: flag('hasSwatches'),
  isSelected: settable(flag('isSelected')),
  storedSize: text('size'),
  stock: one(() => StockModel, 'stock', StockModel.empty),
  color: text('color'),
  colorImageUrl: text('colorImageUrl'),
  variantType: text('variantType'),
  variants: many((): ModelClass<Variant> => Variant, 'variants'),
}) {
  /** Without the stray mark that some Arabic labels begin with. */
  get size(): string {
    return this.storedSize.replace(/^[\u0600-\u06ff]&&[^\u06f0-\u06f9]/, '');
  }
  get toDropdownOption(): DropdownOption {
    return { value: this.code, label: this.size };
  }
}
