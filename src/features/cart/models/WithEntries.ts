import { Price } from '#/models/Price';
import { many, model, settable } from '#/utils/model';
import { sumOfAmounts } from '#/utils/sumOfAmounts';
import { Entries } from './Entries';
import { eachLineOnce } from './eachLineOnce';

/** What baskets and orders tell of their lines. */
export class WithEntries extends model('WithEntries', {
  entries: settable(many(() => Entries, 'entries')),
}) {
  get hasEntries(): boolean {
    return this.entries.length > 0;
  }
  get productLength(): number {
    return this.lines.length;
  }
  get getVprtProductLength(): number {
    return this.scheduledEntries.length;
  }
  /** Also where no line at all comes in a delivery slot. */
  get isCartHaveNonVprtProductWithVprt(): boolean {
    return this.productLength !== this.getVprtProductLength;
  }
  /** What an offer takes off them all: the lines know nothing of it, the subtotal does. */
  protected offerWithin({ currencyIso, value }: Price): Price {
    const goods = sumOfAmounts(this.entries.map(({ totalPrice }) => totalPrice.value));
    return new Price(currencyIso, '', '', Math.max(sumOfAmounts([goods, -value]), 0));
  }
  /** The large items, which come in a delivery slot. */
  protected get scheduledEntries(): readonly Entries[] {
    return this.lines.filter(({ product }) => product.conceptDelivery);
  }
  /** With the goods of an offer in place of its heading. A bundle that is a product itself stands for its items. */
  private get lines(): readonly Entries[] {
    return eachLineOnce(this.entries.flatMap((entry) => (entry.lead === entry ? entry : entry.items)));
  }
}
