import { blogLinkKind } from './blogLinkKind';

jest.mock('#/platform/settings/buildSettings', () => ({
  buildSettings: { CONCEPT: 'orvella', REGION: 'gcc' },
}));

test.each([
  ['https://shop.example/ae/en/p/12', true, 'screen'],
  ['https://blog.example/search', false, 'screen'],
  ['https://www.youtube.com/watch?v=1', false, 'video'],
  ['https://other.example/c/shoes', false, 'page'],
  ['https://www.orvella.example/sa/ar/c/shoes', false, 'listing'],
  ['https://velora.example/points', false, 'screen'],
  ['https://other.example/story?from=blog&to=/c/velora', false, 'page'],
])('%s', (url, isInStorefront, kind) => {
  expect(blogLinkKind(url, isInStorefront)).toBe(kind);
});
