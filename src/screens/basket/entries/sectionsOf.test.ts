import { Cart } from '#/features/cart/models/Cart';
import { line } from '#/testing/cartRecords';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { sectionsOf } from './sectionsOf';

test('a line counts its pieces in all cards, not those of a gift, and waits in the one that was pressed', () => {
  const cup = (entryNumber: number, quantity: number) => line('cup', 'home', { entryNumber, quantity });
  const pair = { entries: [cup(2, 1), line('plate', 'home', { entryNumber: 1 })] };
  const cart = ObjectMapper.deserialize(Cart, { entries: [cup(3, 1), pair, cup(2, 4)] });
  const [{ data }] = sectionsOf(cart.entriesByConcept, { 'cup-1': 'remove' });
  const cups = data.flatMap(({ lines }) => lines).filter(({ code }) => code === 'cup');
  expect(cups).toMatchObject([
    { place: 1, quantity: 1, pieces: 1, waiting: undefined },
    { place: 0, quantity: 1, pieces: 5, waiting: undefined },
    { place: 0, quantity: 4, pieces: 5, waiting: 'remove' },
  ]);
});
