import { model, number, settable, text, unset } from '#/utils/model';
import { StringUtils } from '#/utils/StringUtils';
import { withoutZeroCents } from '#/utils/withoutZeroCents';

export class Price extends model('Price', {
  currencyIso: unset(text('currencyIso')),
  storedFormattedValue: unset(text('formattedValue')),
  priceType: unset(text('priceType')),
  value: unset(number('value')),
  wasPrice: settable(number('wasPrice')),
  employeePrice: number('employeePrice'),
}) {
  constructor(currencyIso?: string, formattedValue?: string, priceType?: string, value?: number) {
    super({ currencyIso, storedFormattedValue: formattedValue, priceType, value });
  }

  /** No price at all: its value reads as 0, but it is not `known`. */
  static empty(): Price {
    return new Price('', '', '');
  }

  static blank(): Price {
    return new Price(' ', ' ', ' ');
  }

  /** The value, if there is one: what lacks a price is not free. The experience service writes -1 for none. */
  get known(): number | undefined {
    return Object.hasOwn(this, 'value') && this.value >= 0 ? this.value : undefined;
  }
  get formattedValue(): string {
    return withoutZeroCents(this.storedFormattedValue);
  }
  get formattedNumberValue(): string {
    return StringUtils.getIsoFormattedPrice(this.value, this.currencyIso);
  }
  get currencySymbol(): string {
    return this.formattedValue.split(' ', 1)[0] ?? '';
  }
}
