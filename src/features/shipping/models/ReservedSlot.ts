import { maybe, model, text } from '#/utils/model';
import { DeliverySlot } from './DeliverySlot';

/** The day, with its window, that the shopper reserved for the brand named by `key`. */
export class ReservedSlot extends model('ReservedSlot', {
  key: text('key'),
  value: maybe(() => DeliverySlot, 'value'),
}) {
  constructor(key?: string, value?: DeliverySlot) {
    super({ key, value });
  }
}
