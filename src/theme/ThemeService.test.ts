import { ConfigHelper } from '#/config/ConfigHelper';
import { ThemeService } from './ThemeService';

jest.mock('#/config/ConfigHelper', () => ({ ConfigHelper: { themeName: '', isDebugMode: false } }));
const configure = (values: { themeName?: string; isDebugMode?: boolean }) =>
  Object.assign(ConfigHelper, values);

beforeEach(() => configure({ themeName: '', isDebugMode: false }));

describe('the configured name chooses the tables', () => {
  test.each([
    ['ds_theme', 'ds_theme', '#1FB9E3', undefined, 'noResultSearchpage'],
    ['nb_theme', 'nb_theme', '#1FB9E3', 120, 'noResultSearchpage'],
    ['br_theme', 'br_theme', '#1FB9E3', 130, 'noResultSearchpage'],
    ['vorn_theme', 'vorn_theme', '#1FB9E3', 90, 'emptySearchPage'],
    ['kv_theme', 'kv_theme', '#bbcf3d', 40, 'noResultSearchpage'],
    // Everything else looks like a shop without a theme.
    ['KV_THEME', 'KV_THEME', '#1FB9E3', undefined, 'noResultSearchpage'],
    ['constructor', 'constructor', '#1FB9E3', undefined, 'noResultSearchpage'],
    ['', 'legacy', '#1FB9E3', undefined, 'noResultSearchpage'],
  ])('"%s"', (configured, name, accent, logoWidth, noResultsPage) => {
    configure({ themeName: configured });
    expect(ThemeService.getCurrentThemeName).toBe(name);
    expect(ThemeService.componentColor('checkout:ctaButton')?.backgroundColor).toBe(accent);
    expect(ThemeService.componentStyle('logoWidth')).toBe(logoWidth);
    expect(ThemeService.getComponentLayout({ themeName: 'ds_theme', name: 'noSearchResultPageID' })).toBe(
      noResultsPage,
    );
  });
});

test('a brand table is not completed from another one', () => {
  configure({ themeName: 'nb_theme' });
  const name = 'isDynamicSuggestionsBrandEnabled';
  expect(ThemeService.getComponentLayout({ themeName: 'legacy', name })).toBeUndefined();
  configure({ themeName: '' });
  expect(ThemeService.componentStyle('titleEnSelected')).toBeUndefined();
  expect(ThemeService.componentStyle('visualNavImageHeightOffset')).toBe(108);
});

test('the layout of a content slot comes by its grid; a request without theme name gets nothing', () => {
  expect(ThemeService.getComponentLayout({ themeName: 'x', name: '1X2.5' })).toMatchObject({
    responsiveColumn: '2.5',
    responsiveRow: '1',
  });
  expect(ThemeService.getComponentLayout({ name: 'isBuyNowEnabled' })).toBeUndefined();
  expect(ThemeService.getComponentLayout({ themeName: 'x', name: 'toString' })).toBeUndefined();
});

test.each([
  ['checkout:ctaIconColor', { color: '#39B56D' }],
  ['checkout:ctaGhost:more', { borderColor: '#1FB9E3' }],
  ['common:ctaButton', undefined],
  ['Checkout:ctaButton', undefined],
  ['checkout', undefined],
])('colour class "%s"', (className, record) => {
  expect(ThemeService.componentColor(className)).toEqual(record);
});

test('a colour class without a group is reported to the developer', () => {
  configure({ isDebugMode: true });
  expect(() => ThemeService.componentColor('checkout')).toThrow('Wrong Format Color className');
});

test('colours are laid over a copy of a style', () => {
  const merged = ThemeService.mergeComponentColorStyle('badgeTitle', 'checkout');
  expect(merged).toMatchObject({ flexDirection: 'row', ctaText: { color: '#1FB9E3' } });
  expect(ThemeService.componentStyle('badgeTitle')).not.toHaveProperty('ctaText');
  expect(ThemeService.mergeComponentColorStyle('logoWidth', 'checkout')).toBeNull();
});
