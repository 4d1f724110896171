import { delayedAreas } from './delayedAreas';

test.each([
  ['ae', 'en', 7, 58, 'Hatta'],
  ['ae', 'ar', 7, 58, 'حتا'],
  ['sa', 'en', 35, 253, 'al wasitah'],
  ['sa', 'ar', 40, 296, 'السودة'],
  ['qa', 'en', 1, 3, 'Al Shahaniya'],
] as const)('%s in %s has %d groups of %d places', (country, language, groups, places, first) => {
  const list = delayedAreas[country][language];
  expect(list).toHaveLength(groups);
  expect(list.flatMap(({ data }) => data)).toHaveLength(places);
  expect(list[0].data[0]).toBe(first);
});
