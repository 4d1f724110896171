/*
 * Checks how search results become a bundle and how a warehouse's stock decides whether a row is
 * sold out. The helpers build results that can be had unless the values given say otherwise, so
 * each case names just what matters to it.
 */
import { ProductSibling } from '#/features/search/models/ProductSibling';
import { SearchProduct } from '#/features/search/models/SearchProduct';
import { BundleRules } from './BundleRules';
import { bundleOf } from './bundleOf';

type Values = ConstructorParameters<typeof SearchProduct>[0];
const hit = (id: string, wasPrice: number, values: Values = {}) =>
  new SearchProduct({ id, name: id, wasPrice, bundlePrice: 160, approvalStatus: 1, inStock: 1, ...values });
/**
 * Shirts share a name and have a sibling, which makes them colours of one product; plain hits do
 * not.
 */
const shirt = (id: string, values: Values = {}) =>
  hit(id, 100, { name: 'Shirt', siblings: [new ProductSibling({})], ...values });

// The second row saves 25 of 200, which is 12.5 per cent and rounds to 13. The third would show
// binary fractions if the amounts were simply added. The last has a total of 0, so there is no
// percentage to work out.
test.each([
  [[hit('a', 100), hit('b', 50, { bundleQuantity: 2 })], 200, 40, 20],
  [[hit('a', 200, { bundlePrice: 175 })], 200, 25, 13],
  [[hit('a', 0.1, { bundlePrice: 0.2 }), hit('b', 0.2)], 0.3, 0.1, 33],
  [[hit('a', 0, { bundlePrice: 0 })], 0, 0, undefined],
])('sums %#', (hits, totalPrice, savePrice, percentage) => {
  expect(bundleOf(hits, 'a')).toMatchObject({ totalPrice, savePrice, percentage });
});

// The page's product is always asked for as 'own'. In the case of the two caps no hit has that id,
// so the order of the hits stays.
test.each([
  [
    'the first colour that can be had',
    [shirt('red', { inStock: 0 }), shirt('blue'), hit('own', 1)],
    ['own', 'blue'],
  ],
  [
    'the page’s colour, even sold out',
    [hit('cap', 1), shirt('red'), shirt('own', { inStock: 0 })],
    ['own', 'cap'],
  ],
  [
    'namesakes without colours apart',
    [hit('a', 1, { name: 'Cap' }), hit('b', 1, { name: 'Cap' })],
    ['a', 'b'],
  ],
  ['nothing when one cannot be had', [hit('own', 1), shirt('red', { approvalStatus: 0 })], undefined],
  ['nothing when one has no price', [hit('own', 1), hit('a', 1, { wasPrice: undefined })], undefined],
  ['nothing without hits', [], undefined],
])('shows %s', (_, hits, ids) => {
  expect(bundleOf(hits, 'own')?.products.map(({ product }) => product.id)).toEqual(ids);
});

// The quantity is 2: warehouse A holds just enough, B holds one too few, and an unknown warehouse
// counts as not having enough.
test.each([
  ['A', false],
  ['B', true],
  ['unknown', true],
])('two of a product from the Saudi warehouse %s: sold out is %s', (selectedWarehouse, isOutOfStock) => {
  const product = hit('a', 1, {
    stockWarehouseDetails: [
      { key: 'A', value: 2 },
      { key: 'B', value: 1 },
    ],
  });
  const to = { isSA: true, isKsaVprt: true, selectedCity: 'SA-01', selectedWarehouse };
  expect(BundleRules.open({ product, quantity: 2, colours: [] }, to)).toMatchObject({ isOutOfStock });
});
