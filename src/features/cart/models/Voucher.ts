import { Currency } from '#/models/Currency';
import { priceField } from '#/models/priceField';
import { flag, maybe, model, number, text } from '#/utils/model';

/** A promo code that was applied. */
export class Voucher extends model('Voucher', {
  /** What it took off; `value` is what it is worth on paper. */
  appliedValue: priceField('appliedValue'),
  code: text('code'),
  currency: maybe(() => Currency, 'currency'),
  description: text('description'),
  freeShipping: flag('freeShipping'),
  name: text('name'),
  type: text('type'),
  value: number('value'),
  valueFormatted: text('valueFormatted'),
  valueString: text('valueString'),
  /** As the shopper entered it. */
  voucherCode: text('voucherCode'),
}) {}
