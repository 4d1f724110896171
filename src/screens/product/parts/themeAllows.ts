import { ThemeService } from '#/theme/ThemeService';

type Switch =
  'isBuyNowEnabled' | 'isDynamicSuggestionsBrandEnabled' | 'isEmiMsgEnabled' | 'productOverviewUnCollapsed';

/** What each brand's theme switches on or off on this page. */
export const themeAllows = (name: Switch): boolean =>
  !!ThemeService.getComponentLayout({ name, themeName: ThemeService.getCurrentThemeName });
