import { type BrandTables, pickTable } from '../pickTable';
import { contentLayouts } from './contentLayouts';
import type { LayoutSwitches, LayoutTable } from './LayoutTable';

type HeaderToolbar = NonNullable<LayoutSwitches['headerToolbar']>;

const headerWith = (...shown: readonly (keyof HeaderToolbar)[]): HeaderToolbar => {
  const flag = (name: keyof HeaderToolbar) => (shown.includes(name) ? 'true' : 'false');
  return {
    showLogo: flag('showLogo'),
    showSearchHeaderMiddle: flag('showSearchHeaderMiddle'),
    showSearchHeaderBottom: flag('showSearchHeaderBottom'),
    isShowSearchHeaderRightIcon: flag('isShowSearchHeaderRightIcon'),
  };
};

/** What most brands have in common. */
const usual: LayoutSwitches = {
  partnerBrandsIcon: { isEnabled: 'false' },
  isDefaultNavigation: { isEnabled: false },
  isBuyNowEnabled: true,
  isSocialLinksEnabled: true,
  isStoreLocatorEnabled: true,
  isEmiMsgEnabled: true,
  productOverviewUnCollapsed: false,
  noSearchResultPageID: 'noResultSearchpage',
};

const legacy: LayoutSwitches = { ...usual, isDynamicSuggestionsBrandEnabled: true };

const orvella: LayoutSwitches = {
  ...usual,
  headerToolbar: headerWith('showLogo', 'showSearchHeaderBottom', 'isShowSearchHeaderRightIcon'),
  isShowCustomSearchBar: true,
  isDynamicSuggestionsBrandEnabled: true,
};

const dastrel: LayoutSwitches = {
  ...usual,
  headerToolbar: headerWith(),
  partnerBrandsIcon: { isEnabled: 'true' },
  isShowCustomSearchBar: false,
  isDynamicSuggestionsBrandEnabled: true,
};

const nimbra: LayoutSwitches = {
  ...usual,
  headerToolbar: headerWith('showLogo', 'showSearchHeaderBottom'),
  isShowCustomSearchBar: true,
  productOverviewUnCollapsed: true,
};

const quillon: LayoutSwitches = {
  ...usual,
  headerToolbar: headerWith('showLogo', 'showSearchHeaderMiddle'),
  isDefaultNavigation: { isEnabled: true },
  isShowCustomSearchBar: true,
  productOverviewUnCollapsed: true,
};

const vorn: LayoutSwitches = {
  ...usual,
  headerToolbar: headerWith('showLogo', 'showSearchHeaderBottom', 'isShowSearchHeaderRightIcon'),
  isShowCustomSearchBar: false,
  isBuyNowEnabled: false,
  isSocialLinksEnabled: false,
  isStoreLocatorEnabled: false,
  isEmiMsgEnabled: false,
  isDynamicSuggestionsBrandEnabled: true,
  isFullWidthProductCarousalRails: true,
  noSearchResultPageID: 'emptySearchPage',
};

const karvel: LayoutSwitches = {
  ...usual,
  headerToolbar: headerWith(),
  partnerBrandsIcon: { isEnabled: 'true' },
  isDefaultNavigation: { isEnabled: true },
  isShowCustomSearchBar: false,
  productOverviewUnCollapsed: true,
};

const table = (switches: LayoutSwitches): LayoutTable => ({ component: { ...contentLayouts, ...switches } });

const layoutTables: BrandTables<LayoutTable> = {
  ds_theme: table(dastrel),
  nb_theme: table(nimbra),
  ql_theme: table(quillon),
  ov_theme: table(orvella),
  br_theme: table(orvella),
  tm_theme: table(orvella),
  vorn_theme: table(vorn),
  kv_theme: table(karvel),
  legacy: table(legacy),
};

export const getFallBackTheme = (themeName?: string): LayoutTable => pickTable(layoutTables, themeName);
