import { model, number } from '#/utils/model';

/** A line that a promotion uses. */
export class ConsumedEntries extends model('ConsumedEntries', {
  adjustedUnitPrice: number('adjustedUnitPrice'),
  orderEntryNumber: number('orderEntryNumber'),
  quantity: number('quantity'),
}) {}
