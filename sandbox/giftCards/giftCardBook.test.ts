import { billOf } from '../cart/billOf';
import { cartBook } from '../cart/cartBook';
import { giftCards } from '../cart/offers';
import { plainGoods } from '../cart/plainGoods';
import { orderBook } from '../orders/orderBook';
import type { PlacedOrder } from '../orders/PlacedOrder';
import { SandboxState } from '../state';
import { giftCardBook } from './giftCardBook';

test.each(['ae', 'kw'])(
  'in %s, an order takes what it spends off a gift card, and an empty one pays nothing',
  (country) => {
    const state = new SandboxState();
    const [small, large] = giftCards;
    function order() {
      const cart = state.part(cartBook).open('anonymous', country);
      cart.lines = plainGoods(`orvella${country}`, 3).map((code) => ({ code, quantity: 1 }));
      cart.giftCards = [small, large];
      const bill = billOf(cart, state);
      state.part(orderBook).take({ cart, bill } as PlacedOrder);
      return bill.giftCards.map(({ taken }) => taken / bill.money.ofDirhams(1));
    }
    const [all, rest] = order();
    expect(all).toBe(small.balance);
    expect(rest).toBeGreaterThan(0);
    expect(state.part(giftCardBook).find(large.number)?.balance).toBeCloseTo(large.balance - rest);
    expect(order()[0]).toBe(0);
  },
);
