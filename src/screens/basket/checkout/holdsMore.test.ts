import { Cart } from '#/features/cart/models/Cart';
import { line } from '#/testing/cartRecords';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { holdsMore } from './holdsMore';

const basketOf = (entries: readonly object[]) => ObjectMapper.deserialize(Cart, { entries });
const chosen = (code: string, quantity = 1) => line(code, 'a', { quantity, updateable: true });
const gift = (code: string) => line(code, 'a', { quantity: 1, updateable: false });
const bundle = (...entries: readonly object[]) => line('', 'a', { quantity: entries.length, entries });

test.each<[string, object[], object[], boolean]>([
  ['another product', [chosen('cup')], [chosen('cup'), chosen('plate')], true],
  ['the same product once more, in a card of its own', [chosen('cup')], [chosen('cup'), chosen('cup')], true],
  ['another product in a bundle', [chosen('cup')], [bundle(chosen('cup'), chosen('plate'))], true],
  [
    'the same pieces over a bundle and a card',
    [chosen('cup', 2)],
    [bundle(chosen('cup')), chosen('cup')],
    false,
  ],
  ['fewer pieces', [chosen('cup', 2)], [chosen('cup')], false],
  ['a gift', [chosen('cup')], [chosen('cup'), gift('spoon'), gift('cup')], false],
  ['a product that was a gift before', [chosen('cup'), gift('cup')], [chosen('cup', 2)], true],
])('a basket that now holds %s', (_, before, now, isMore) => {
  expect(holdsMore(basketOf(now), basketOf(before))).toBe(isMore);
});
