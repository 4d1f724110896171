import { billOf } from '../cart/billOf';
import { cartBook } from '../cart/cartBook';
import { plainGoods } from '../cart/plainGoods';
import { addressBooks, type SavedAddress } from '../services/addresses';
import { SandboxState } from '../state';
import { anonymous } from '../tokens';
import { orderBook } from './orderBook';
import type { PlacedOrder } from './PlacedOrder';

const email = 'omar@example.com';

test.each([
  ['a customer', email],
  ['a guest, who then makes an account of the order,', anonymous],
])('the address that %s has typed is in their book, once', (_, owner) => {
  const state = new SandboxState();
  const book = state.part(addressBooks)(email, 'ae');
  function order(by: string, address: Partial<SavedAddress>) {
    const cart = state.part(cartBook).open(by, 'ae');
    cart.lines = plainGoods('orvellaae', 1).map((code) => ({ code, quantity: 1 }));
    cart.handover = { kind: 'home', address: address as SavedAddress, isSameDay: false, charge: 0 };
    state.part(orderBook).take({ cart, email, bill: billOf(cart, state) } as PlacedOrder);
    return cart.guid;
  }

  const guid = order(owner, { id: '', line1: 'Creek House' });
  if (owner === anonymous) state.part(orderBook).handTo(email, guid);
  expect(book).toMatchObject([{ line1: 'Creek House', isDefault: true }]);
  order(email, book[0]);
  expect(book).toHaveLength(1);
  expect(state.part(addressBooks)(anonymous, 'ae')).toEqual([]);
});
