import { ProductDetail } from '#/models/ProductDetail';
import { ProductVariants } from '#/models/ProductVariants';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { ChoiceRules } from './ChoiceRules';
import { extendedSizeTextKey } from './pickers/extendedSizeTextKey';
import { sizeCellWidth } from './pickers/sizeCellWidth';
import { stepUpRefusal } from './pickers/stepUpRefusal';
import { StockRules } from './StockRules';

const stock = (stockLevel: number, stockLevelStatus = 'inStock') => ({ stockLevel, stockLevelStatus });
const product = (record: object = {}) =>
  ObjectMapper.deserialize(ProductDetail, { code: 'P1', stock: stock(8), ...record });
const sized = (chosen?: string) =>
  product({
    variantType: ProductVariants.SIZE,
    variants: [
      { code: 'P1S', size: 'S', stock: stock(3), isSelected: chosen === 'S' },
      { code: 'P1M', size: 'M', stock: stock(0), isSelected: chosen === 'M' },
    ],
  });
const twins = (referenceType: string, ...codes: string[]) => ({
  extendedProductsReferences: codes.map((code) => ({
    referenceType,
    target: { code, name: `Size ${code}` },
  })),
});

const abroad = { selectedCity: '', isKSAVprt: false, warehouseStockLevel: -1 };
const noCity = { ...abroad, isKSAVprt: true };
const city = (warehouseStockLevel: number) => ({
  selectedCity: 'SA-01',
  selectedWarehouse: 'WH',
  isKSAVprt: true,
  warehouseStockLevel,
});

test.each([
  ['no warehouse', abroad, [8, 8, 8]],
  ['no city yet', noCity, [8, 8, 8]],
  ["the city's warehouse", city(2), [2, 2, 2]],
  ['a warehouse that does not list the product', city(-1), [-1, -1, -1]],
  ['a city without a warehouse', { ...city(-1), selectedWarehouse: '' }, [-1, -1, -1]],
  [
    'a remembered warehouse that is empty, without cities',
    { ...abroad, selectedWarehouse: 'WH', warehouseStockLevel: 0 },
    [8, 0, 8],
  ],
])('stock of 8 for stepper, stock line and buttons: %s', (_, delivery, levels) => {
  const { inForce, available, sellable } = StockRules;
  expect([inForce, available, sellable].map((rule) => rule(8, delivery))).toEqual(levels);
});

test.each([
  [0, 'soldOut'],
  [1, 'orderNowLowStock'],
  [9, 'orderNowLowStock'],
  [10, 'inStockOnline'],
])('a stock of %i reads %s', (level, key) => expect(StockRules.textKey(level)).toBe(`discovery:${key}`));

test.each([
  ['the city comes first', sized(), noCity, 'city'],
  ['then the size', sized(), city(0), 'size'],
  ['a size that is sold out', sized('M'), abroad, 'soldOut'],
  ['an empty warehouse', sized('S'), city(0), 'soldOut'],
  ['a full warehouse, whatever the product says', product({ stock: stock(0) }), city(4), undefined],
  ['an empty list of sizes', product({ variantType: ProductVariants.SIZE }), abroad, undefined],
  ['all chosen', sized('S'), abroad, undefined],
])('the first obstacle: %s', (_, variant, delivery, obstacle) => {
  expect(ChoiceRules.obstacle(variant, delivery)).toBe(obstacle);
});

const sizes = (...levels: number[]) => levels.map((level) => ({ stock: stock(level) }));
test.each([
  ['the backend says so', { stock: stock(0, 'outOfStock') }, true],
  [
    'a warehouse has a size of it',
    { stock: stock(0, 'outOfStock'), atpEnable: true, variants: sizes(0, 2) },
    false,
  ],
  ['no warehouse has any', { stock: stock(0), atpEnable: true, variants: sizes(0, 0) }, true],
])('sold out or not: %s', (_, record, isSoldOut) => {
  expect(ChoiceRules.isSoldOut(product(record), product(record))).toBe(isSoldOut);
});

test.each([
  ['a plain product', product(), false, true, undefined],
  ['low stock', product({ stock: stock(2, 'lowStock') }), false, false, undefined],
  ['cities', product(), true, false, 'common:pleaseSelectACity'],
  ['grouped sizes', product(twins('VARIANTS', 'P1')), true, false, 'common:selectSize'],
  ['sizes without colours', sized(), true, false, 'checkOut:selectYourSizeTitle'],
  ['colours', product({ variants: [{ code: 'A' }, { code: 'B' }] }), true, false, 'checkOut:selectColor'],
])('added at once, or asked under which title: %s', (_, shown, hasCities, isDirect, title) => {
  expect(ChoiceRules.hasNothingToChoose(shown, shown, hasCities)).toBe(isDirect);
  expect(ChoiceRules.titleKey(shown, shown, hasCities)).toBe(title);
});

test('of the grouped sizes whose code lies in its own, a product is the last', () => {
  expect(ChoiceRules.selectedSizeName(product(twins('VARIANTS', 'P', 'P1', 'P2')))).toBe('Size P1');
  expect(ChoiceRules.selectedSizeName(product(twins('VARIANTS', 'P2')))).toBe('');
});

test.each([
  [{ hasSizeVariants: true, quantity: 4 }, 'size'],
  [{ threshold: 3, quantity: 3 }, 3],
  [{ threshold: 9, quantity: 4 }, 4],
  [{ threshold: 0, quantity: 3 }, undefined],
])('one more of a stock of 4: %o', (facts, refusal) => {
  const usual = { threshold: 0, stock: stock(4), hasSizeVariants: false, isSizeSelected: false };
  expect(stepUpRefusal({ ...usual, ...facts })).toBe(refusal);
});

test.each([
  ['PLUS_SIZE', 'M', 'discovery:extendedAlpha'],
  ['PLUS_SIZE', '38', 'discovery:extendedNumeric'],
  ['REGULAR_SIZE', '38', 'discovery:regularNumeric'],
  ['REGULAR_SIZE', '', 'discovery:regularAlpha'],
  ['VARIANTS', 'M', undefined],
])('the link to a %s twin of size "%s"', (type, size, key) => {
  expect(extendedSizeTextKey(product({ ...twins(type, 'P2'), variants: [{ variants: [{ size }] }] }))).toBe(
    key,
  );
});

test.each([
  [['S', 'M'], false, 4],
  [['S', 'M'], true, 5],
  [['S', '3-6'], true, 3],
  [['مقاس حر'], false, 3],
])('%j on iOS %s stand %i to a row', (labels, isIOS, perRow) => {
  const room = 390 - 2 * (isIOS ? 20 : 16);
  expect(Math.floor((room + 8) / (sizeCellWidth(labels, 390, isIOS) + 8))).toBe(perRow);
});
