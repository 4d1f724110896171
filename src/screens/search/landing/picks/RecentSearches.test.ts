import { LocalStorage } from '#/storage/LocalStorage';
import { RecentSearches } from './RecentSearches';

test.each([
  ['a known text keeps its place', ['a', 'b'], 'b', ['a', 'b']],
  ['another case is another text', ['a'], 'A', ['A', 'a']],
  ['the sixth pushes the last out', ['a', 'b', 'c', 'd', 'e'], 'f', ['f', 'a', 'b', 'c', 'd']],
  ['what is no list counts as empty', { a: 1 }, 'a', ['a']],
  ['what is no text is left out', [null, 'b'], 'a', ['a', 'b']],
])('%s', async (_, stored, text, expected) => {
  await LocalStorage.set('@recentSearches', stored);
  await RecentSearches.add(text);
  expect(await RecentSearches.read()).toEqual(expected);
});
