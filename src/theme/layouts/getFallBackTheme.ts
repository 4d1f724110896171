import { type BrandTables, pickTable } from '../pickTable';
import { contentLayouts } from './contentLayouts';
import type { LayoutSwitches, LayoutTable } from './LayoutTable';

const orvella: LayoutSwitches = {
  headerToolbar: {
    showLogo: 'true',
    showSearchHeaderMiddle: 'false',
    showSearchHeaderBottom: 'true',
    isShowSearchHeaderRightIcon: 'true',
  },
  partnerBrandsIcon: { isEnabled: 'false' },
  isDefaultNavigation: { isEnabled: false },
  isShowCustomSearchBar: true,
  isBuyNowEnabled: true,
  isSocialLinksEnabled: true,
  isStoreLocatorEnabled: true,
  isEmiMsgEnabled: true,
  isDynamicSuggestionsBrandEnabled: true,
  productOverviewUnCollapsed: false,
  noSearchResultPageID: 'noResultSearchpage',
};

const dastrel: LayoutSwitches = {
  headerToolbar: {
    showLogo: 'false',
    showSearchHeaderMiddle: 'false',
    showSearchHeaderBottom: 'false',
    isShowSearchHeaderRightIcon: 'false',
  },
  partnerBrandsIcon: { isEnabled: 'true' },
  isDefaultNavigation: { isEnabled: false },
  isShowCustomSearchBar: false,
  isBuyNowEnabled: true,
  isSocialLinksEnabled: true,
  isStoreLocatorEnabled: true,
  isEmiMsgEnabled: true,
  isDynamicSuggestionsBrandEnabled: true,
  productOverviewUnCollapsed: false,
  noSearchResultPageID: 'noResultSearchpage',
};

const nimbra: LayoutSwitches = {
  headerToolbar: {
    showLogo: 'true',
    showSearchHeaderMiddle: 'false',
    showSearchHeaderBottom: 'true',
    isShowSearchHeaderRightIcon: 'false',
  },
  partnerBrandsIcon: { isEnabled: 'false' },
  isDefaultNavigation: { isEnabled: false },
  isShowCustomSearchBar: true,
  isBuyNowEnabled: true,
  isSocialLinksEnabled: true,
  isStoreLocatorEnabled: true,
  isEmiMsgEnabled: true,
  productOverviewUnCollapsed: true,
  noSearchResultPageID: 'noResultSearchpage',
};

const quillon: LayoutSwitches = {
  headerToolbar: {
    showLogo: 'true',
    showSearchHeaderMiddle: 'true',
    showSearchHeaderBottom: 'false',
    isShowSearchHeaderRightIcon: 'false',
  },
  partnerBrandsIcon: { isEnabled: 'false' },
  isDefaultNavigation: { isEnabled: true },
  isShowCustomSearchBar: true,
  isBuyNowEnabled: true,
  isSocialLinksEnabled: true,
  isStoreLocatorEnabled: true,
  isEmiMsgEnabled: true,
  productOverviewUnCollapsed: true,
  noSearchResultPageID: 'noResultSearchpage',
};

const vorn: LayoutSwitches = {
  headerToolbar: {
    showLogo: 'true',
    showSearchHeaderMiddle: 'false',
    showSearchHeaderBottom: 'true',
    isShowSearchHeaderRightIcon: 'true',
  },
  partnerBrandsIcon: { isEnabled: 'false' },
  isDefaultNavigation: { isEnabled: false },
  isShowCustomSearchBar: false,
  isBuyNowEnabled: false,
  isSocialLinksEnabled: false,
  isStoreLocatorEnabled: false,
  isEmiMsgEnabled: false,
  isDynamicSuggestionsBrandEnabled: true,
  isFullWidthProductCarousalRails: true,
  productOverviewUnCollapsed: false,
  noSearchResultPageID: 'emptySearchPage',
};

const karvel: LayoutSwitches = {
  headerToolbar: {
    showLogo: 'false',
    showSearchHeaderMiddle: 'false',
    showSearchHeaderBottom: 'false',
    isShowSearchHeaderRightIcon: 'false',
  },
  partnerBrandsIcon: { isEnabled: 'true' },
  isDefaultNavigation: { isEnabled: true },
  isShowCustomSearchBar: false,
  isBuyNowEnabled: true,
  isSocialLinksEnabled: true,
  isStoreLocatorEnabled: true,
  isEmiMsgEnabled: true,
  productOverviewUnCollapsed: true,
  noSearchResultPageID: 'noResultSearchpage',
};

const legacy: LayoutSwitches = {
  partnerBrandsIcon: { isEnabled: 'false' },
  isDefaultNavigation: { isEnabled: false },
  isBuyNowEnabled: true,
  isSocialLinksEnabled: true,
  isStoreLocatorEnabled: true,
  isEmiMsgEnabled: true,
  isDynamicSuggestionsBrandEnabled: true,
  productOverviewUnCollapsed: false,
  noSearchResultPageID: 'noResultSearchpage',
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
