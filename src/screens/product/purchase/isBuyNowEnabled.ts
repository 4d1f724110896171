import { ThemeService } from '#/theme/ThemeService';

/** Whether the brand lets a shopper go past the basket. */
export const isBuyNowEnabled = (): boolean =>
  !!ThemeService.getComponentLayout({ name: 'isBuyNowEnabled', themeName: ThemeService.getCurrentThemeName });
