import { Banner } from '#/features/home/models/Banner';
import { bannerGroups } from './bannerGroups';

const banners = Array.from({ length: 7 }, (_, index) => new Banner({ componentId: String(index) }));

test.each([
  ['one by one', '1', '3', false, [1, 1, 1, 1, 1, 1, 1]],
  ['a grid of three columns', '2', '3', true, [3, 3, 1]],
  ['half columns only count when they add up', '2', '2.5', true, [5, 2]],
  ['no number of rows', '', '3', false, [7]],
  ['zero rows', '0', '3', false, [7]],
  ['a grid without columns', '2', undefined, true, [7]],
])('%s', (_, responsiveRow, responsiveColumn, isGrid, sizes) => {
  const result = bannerGroups(banners, { responsiveRow, responsiveColumn });
  expect(result.isGrid).toBe(isGrid);
  expect(result.groups.map(({ length }) => length)).toEqual(sizes);
  expect(result.groups.flat()).toEqual(banners);
});
