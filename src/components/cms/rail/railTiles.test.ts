import { CMSProductRail } from '#/models/CMSProductRail';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { railTiles } from './railTiles';

const product = (price: number, basePrice: number, employeePrice?: number) =>
  ObjectMapper.deserialize(CMSProductRail, {
    price: { value: price },
    basePrice: { value: basePrice },
    ...(employeePrice !== undefined && { employeePrice: { value: employeePrice } }),
  });

test.each([
  ['a customer', product(80, 100, 60), false, { price: '80', basePrice: '100' }],
  ['an employee', product(80, 100, 60), true, { price: '60', basePrice: '100' }],
  [
    'an employee, of goods without a price for staff',
    product(80, 100),
    true,
    { price: '80', basePrice: '100' },
  ],
  ['an employee, of prices that the engine lacks', product(80, -1, -1), true, { price: '80', basePrice: '' }],
  ['anybody, of goods without any price', product(-1, -1), false, undefined],
])('what is asked of %s', (_, goods, isEmployee, prices) => {
  expect(railTiles.prices(goods, isEmployee)).toEqual(prices);
});

test.each([
  [{ isVorn: true, themeSide: 196 }, { isPortrait: true }],
  [
    { isVorn: true, themeSide: 196, isRecommendationRail: true, rowDimension: 3 },
    { isPortrait: false, width: 196 },
  ],
  [
    { isVorn: false, rowDimension: 0 },
    { width: 162, height: 162 },
  ],
  // 750 wide, less the margins and two gaps.
  [{ isVorn: false, rowDimension: 2.5 }, { width: (750 - 40 - 22) / 2.5 }],
])('the tiles of %j', (rail, shape) => {
  expect(railTiles.shape(rail)).toMatchObject(shape);
});
