import { Cart } from '#/features/cart/models/Cart';
import { DeliveryEstimate } from '#/features/cart/models/DeliveryEstimate';
import { aed, line } from '#/testing/cartRecords';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { undeliverableEntries } from './undeliverableEntries';

test('a line that an offer spreads over two cards is taken out once, and shown with the price of both', () => {
  const card = (code: string, entryNumber: number, price: number) =>
    line(code, 'a', { entryNumber, totalPrice: aed(price) });
  const sofa = card('sofa', 1, 900);
  Object.assign(sofa.product, { conceptDelivery: true });
  const cards = [card('cup', 0, 30), card('cup', 0, 20), sofa];

  const cart = ObjectMapper.deserialize(Cart, { entries: [{ entries: cards }] });
  const estimate = ObjectMapper.deserialize(DeliveryEstimate, {
    outOfStockProducts: { orderEntries: cards },
  });
  const named = undeliverableEntries(true, cart, estimate);
  expect(named.map(({ entryNumber, totalPrice }) => [entryNumber, totalPrice.value])).toEqual([
    [1, 900],
    [0, 50],
  ]);
});
