/** @jest-environment node */
import { SearchLinks } from '#/links/SearchLinks';
import { concepts } from '../data/concepts';
import { findSizeGuide } from '../data/sizeGuides';
import { findProduct } from './findProduct';
import { promotionOf } from './promotionOf';
import { type Role, specialCode } from './specialProducts';

// The range is modelled on goods that other tables decide: it must keep its promises whatever they say.
test.each([
  ...Object.keys(concepts).map((concept) => [concept, concept === 'elphin' ? 'bh' : 'ae']),
  ['orvella', 'in'],
])('%s in %s has what a product’s page can show', (concept, country) => {
  const find = (role: Role) => findProduct(country, specialCode(concept, role)).product;
  const shape = (role: Role) => {
    const { colors } = find(role);
    return { hasColors: colors.length > 1, hasSizes: colors[0].sizes.length > 1 };
  };
  expect(shape('colorsAndSizes')).toEqual({ hasColors: true, hasSizes: true });
  expect(findSizeGuide(find('colorsAndSizes').kind.sizes, 'ar')).toContain('<table');
  expect(shape('plain')).toEqual({ hasColors: false, hasSizes: false });
  expect(shape('pricedBySize').hasSizes).toBe(true);
  expect(shape('liveStock')).toEqual({ hasColors: true, hasSizes: false });
  expect(shape('liveSizes')).toEqual({ hasColors: true, hasSizes: true });
  expect((['soldOut', 'lowStock'] as const).map((role) => find(role).colors[0].stock)).toEqual([0, 2]);
  if (concept === 'quillon' || concept === 'karvel') expect(find('large').kind.code).toBe('sofa');

  const bundleName = promotionOf(find('bundle'))?.title.ar ?? '';
  const link = `/search?q=allPromotions.ar:${encodeURIComponent(bundleName)}`;
  expect(SearchLinks.getSearchParameters(link).facets).toEqual([
    { key: 'allPromotions.ar', value: bundleName },
  ]);

  const named = [
    ...(find('groupedSizes').specials?.twins?.codes ?? []),
    ...(find('bundle').specials?.bundle?.codes ?? []),
    ...(find('set').specials?.members?.map(({ code }) => code) ?? []),
  ];
  expect(new Set(named.filter((code) => findProduct(country, code).variant.stock > 0)).size).toBe(3 + 2 + 5);
});
