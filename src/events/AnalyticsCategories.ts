/**
 * Holds the category text that the banner trackers attach to events.
 */
export const AnalyticsCategories = {
  Categories: { productRailAndBanners: 'Product Rail and Banners' },
  Actions: {},
  Labels: {},
} as const;
