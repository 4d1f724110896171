import { type GiftCard, giftCards } from '../cart/offers';
import type { PlacedOrder } from '../orders/PlacedOrder';
import { sendMessage } from '../outbox';

/** The gift cards that can be paid with, and what is left on them. */
class GiftCardBook {
  readonly all: GiftCard[] = [...giftCards];

  find(number: string | undefined): GiftCard | undefined {
    return this.all.find((card) => card.number === number);
  }

  /** The cards that paid for the order are charged, and those that it bought go out to their recipients. */
  settle({ bill: { money, giftCards: used }, cart }: PlacedOrder): void {
    for (const { card, taken } of used) {
      const place = this.all.findIndex(({ number }) => number === card.number);
      const { balance } = this.all[place];
      this.all[place] = { ...card, balance: Math.max(0, balance - taken / money.ofDirhams(1)) };
    }
    const [digits, pin] = cart.country === 'in' ? [16, '123456'] : [25, '1234'];
    for (const bought of cart.eGiftCards ?? []) {
      const { dirhams, recipientEmail } = bought;
      bought.fulfillmentStatus = 'FULFILLED';
      // The first eight digits name a card on a cart.
      const number = String(60_000_000 + this.all.length).padEnd(digits, '7');
      this.all.push({ number, pin, balance: dirhams });
      sendMessage(
        recipientEmail,
        `Your gift card of ${money.written(money.ofDirhams(dirhams))}: ${number}, PIN ${pin}`,
      );
    }
  }
}

export const giftCardBook = () => new GiftCardBook();
