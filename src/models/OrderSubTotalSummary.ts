import { flag, model, number, required, settable, text, unset } from '#/utils/model';

/** One row of an order-total summary. */
export class OrderSubTotalSummary extends model('OrderSubTotalSummary', {
  title: settable(required(unset(text('title')))),
  value: required(unset(text('value'))),
  valueColor: settable(required(text('valueColor', '#000'))),
  description: settable(required(unset(text('description')))),
  concept: settable(required(text('concept'))),
  costValue: settable(required(number('costValue'))),
  isVprt: settable(flag('isVprt')),
}) {
  constructor(title?: string, value?: string, description?: string) {
    super({ title, value, description });
  }
  /** The amount within the display text, whose currency may stand before or after it. */
  get priceValue(): string {
    const pieces = this.value.split(' ');
    if (pieces.length < 2) return '';
    const last = pieces.at(-1) ?? '';
    return last.includes('&nbsp') ? (pieces[0] ?? '') : last;
  }
}
