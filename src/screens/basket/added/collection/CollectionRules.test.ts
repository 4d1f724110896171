import { ProductDetail } from '#/models/ProductDetail';
import { ProductVariants } from '#/models/ProductVariants';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { CollectionRules, type Reference } from './CollectionRules';

interface Goods {
  readonly stockLevel?: number;
  readonly size?: 'chosen' | 'open';
  /** Pieces of another size. */
  readonly otherSize?: number;
  readonly isAddedToBasket?: boolean;
  readonly value?: number;
}

/** A product in one colour, whose code is its own with a "1"; its first size ends in "11". */
function goods(
  baseProduct: string,
  { stockLevel = 5, size, otherSize = 0, isAddedToBasket = false, value = 10 }: Goods = {},
): Reference {
  const stock = { stockLevel, stockLevelStatus: '', isOutOfStock: stockLevel === 0 };
  const colorVariantCode = `${baseProduct}1`;
  const detail = (variantType: string, variants: object[]) =>
    ObjectMapper.deserialize(ProductDetail, {
      baseProduct,
      colorVariantCode,
      stock,
      price: { value },
      variantType,
      variants,
    });
  const medium = { code: `${baseProduct}11`, size: 'M', isSelected: size === 'chosen', stock };
  const large = { code: `${baseProduct}12`, size: 'L', stock: { ...stock, stockLevel: otherSize } };
  return {
    productDetails: detail(ProductVariants.COLOR, [{ code: colorVariantCode, stock }]),
    selectedVariant: size ? detail(ProductVariants.SIZE, [medium, large]) : detail('', []),
    isAddedToBasket,
  };
}

const plain = ObjectMapper.deserialize(ProductDetail, { code: 'c', stock: { stockLevel: 1 } });

const soldOut = { stockLevel: 0 };
const added = { isAddedToBasket: true };

test.each<[string, Reference[], unknown]>([
  ['all are ready', [goods('a'), goods('b', { size: 'chosen' })], [['a1', 'b11'], true]],
  ['the only one lacks its size', [goods('a', { size: 'open' })], 'notReady'],
  ['one of two lacks its size', [goods('a'), goods('b', { size: 'open' })], 'sizesMissing'],
  [
    'a chosen size is sold out',
    [goods('a'), goods('b', { size: 'chosen', ...soldOut, otherSize: 1 })],
    'sizesMissing',
  ],
  ['all sizes of one are', [goods('a'), goods('b', { size: 'open', ...soldOut })], [['a1'], false]],
  [
    'one is beside another with sizes',
    [goods('a', soldOut), goods('b', { size: 'chosen' })],
    [['b11'], false],
  ],
  ['none has sizes and one is sold out', [goods('a', soldOut), goods('b')], [['b1'], false]],
  [
    'one has no code for its colour',
    [goods('a'), { productDetails: plain, selectedVariant: plain, isAddedToBasket: false }],
    [['a1', 'c'], true],
  ],
  ['one was added before', [goods('a', added), goods('b')], [['b1'], true]],
  [
    'that was its last piece',
    [goods('a', { size: 'chosen', ...added, ...soldOut }), goods('b')],
    [['b1'], true],
  ],
])('add all, when %s', (_, references, expected) => {
  const plan = CollectionRules.addAll(references);
  const codes = 'units' in plan && plan.units.map((unit) => unit.variantCode);
  expect('obstacle' in plan ? plan.obstacle : [codes, plan.isComplete]).toEqual(expected);
});

test('nothing is left once each is added or sold out', () => {
  const rest = [goods('a', soldOut), goods('b', added)];
  expect(CollectionRules.isAnythingLeft(rest)).toBe(false);
  expect(CollectionRules.isAnythingLeft([...rest, goods('c')])).toBe(true);
});

test('the total is that of what is not added yet, without binary residue', () => {
  const references = [goods('a', { value: 19.9 }), goods('b', { value: 29.9 }), goods('c', added)];
  expect(CollectionRules.remainingTotal(references)).toBe(49.8);
  expect(CollectionRules.remainingTotal([...references, goods('d', { value: -1 })])).toBeUndefined();
});
