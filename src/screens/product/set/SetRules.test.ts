/*
 * Runs the set's rules without any rendering: a card is opened, a list of changes is applied to
 * it, and the resulting selection is compared. The first table covers quantities and stock, for a
 * product that the set holds twice. The last test covers the totals and the order of the lines.
 */
import { SearchProduct } from '#/features/search/models/SearchProduct';
import type { PieceChange } from './SetRules';
import { SetRules } from './SetRules';

/**
 * Warehouse A covers the set's two pieces, while B with its single one is short.
 */
const sofa = (values: ConstructorParameters<typeof SearchProduct>[0] = {}) =>
  new SearchProduct({
    id: 'grey',
    price: 19.9,
    wasPrice: 29.9,
    inStock: 1,
    isConceptDelivery: true,
    stockWarehouseDetails: [
      { key: 'A', value: 3 },
      { key: 'B', value: 1 },
    ],
    ...values,
  });
/**
 * Carries no prices, so it serves only cases that look at codes and quantities.
 */
const offer = (level: number) => ({ level, sizes: [] });
const add: PieceChange = { type: 'added', offer: offer(3) };
const plus: PieceChange = { type: 'stepped', by: 1 };
const colour = (code: string, level: number): PieceChange => ({
  type: 'colourChosen',
  code,
  offer: offer(level),
});
const size = (code: string, level: number): PieceChange => ({
  type: 'sizeChosen',
  code,
  offer: offer(level),
});

interface Start {
  isAuto?: boolean;
  warehouse?: string;
  product?: SearchProduct;
}
/**
 * Without concept delivery the card opens with quantity 0 and waits to be added.
 */
const fromShop = { product: sofa({ isConceptDelivery: false }) };

// The last column maps each product code in the request to its quantity; an empty object means
// that nothing is chosen. For the ceiling of ten, an offer of 50 gives `maxQty` 10, and one add
// with twelve steps stops there.
test.each<[string, Start, PieceChange[], Record<string, number>]>([
  ['what the brand delivers starts chosen', {}, [], { grey: 2 }],
  ['unless the warehouse is short', { warehouse: 'B' }, [], {}],
  ['or no warehouse has any', { product: sofa({ stockWarehouseDetails: [] }) }, [], {}],
  ['adding it gives one more', {}, [add], { grey: 3 }],
  ['adding what was not chosen gives one', fromShop, [add], { grey: 1 }],
  ['the stock is the ceiling', fromShop, [add, plus, plus, plus], { grey: 3 }],
  ['and so is ten', fromShop, [{ type: 'added', offer: offer(50) }, ...Array(12).fill(plus)], { grey: 10 }],
  ['the first size keeps the quantity', {}, [size('M', 3)], { M: 2 }],
  ['at most what there is of it', {}, [size('M', 1)], { M: 1 }],
  ['another size takes it out', {}, [size('M', 3), size('L', 3)], {}],
  ['a size has its own ceiling', fromShop, [size('M', 1), add, plus], { M: 1 }],
  ['what has sold out meanwhile is not added', {}, [{ type: 'added', offer: offer(0) }], {}],
  ['another colour takes the size out', {}, [size('M', 3), add, colour('blue', 3)], {}],
  ['filled in, the quantity follows the size', { isAuto: true }, [size('M', 3)], { M: 2 }],
  ['but not to one that is sold out', { isAuto: true }, [size('M', 0)], {}],
  [
    'and comes back with a colour in stock',
    { isAuto: true, warehouse: 'B' },
    [colour('blue', 3)],
    { blue: 2 },
  ],
])('two in the set: %s', (_, { isAuto = false, warehouse, product = sofa() }, changes, wanted) => {
  // The card is addressed as grey throughout, even after a change to blue, because its product
  // stays the same and only its colour code moves.
  const pieces = changes.reduce(
    (all, change) => SetRules.change(all, 'grey', change, isAuto),
    [SetRules.open(product, 2, warehouse, isAuto)],
  );
  const { lines } = SetRules.selection(pieces);
  expect(Object.fromEntries(lines.map((line) => [line.productCode, line.quantity]))).toEqual(wanted);
});

test('the totals are those of the request, at the prices of the sizes, in the order of choosing', () => {
  // The lamp's set quantity of 0 leaves it unchosen although it stands first, while grey starts
  // chosen with two.
  const pieces = [SetRules.open(sofa({ id: 'lamp' }), 0, 'A', false), SetRules.open(sofa(), 2, 'A', false)];
  const tall: PieceChange = {
    type: 'sizeChosen',
    code: 'tall',
    offer: { ...offer(3), price: 24.9, wasPrice: 34.9 },
  };
  // Adding gives the lamp a later turn than grey, which kept 0, so its line comes second. The
  // total is 2 × 19.9 + 24.9 = 64.7, and before the reduction 2 × 29.9 + 34.9 = 94.7.
  const chosen = [tall, add].reduce((all, change) => SetRules.change(all, 'lamp', change, false), pieces);
  expect(SetRules.selection(chosen)).toMatchObject({
    lines: [{ productCode: 'grey' }, { productCode: 'tall' }],
    productsCount: 3,
    totalPrice: 64.7,
    totalWasPrice: 94.7,
  });
});
