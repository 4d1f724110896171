/** The components that content pages hold, and the slots that the app fills itself. */
export const CmsComponentTypes = {
  TVGCategoryCarousalComponent: 'TVGCategoryCarousalComponent',
  TVGProductCarouselComponent: 'TVGProductCarouselComponent',
  TVGRotatingImagesComponent: 'TVGRotatingImagesComponent',
  TVGTrendingCarouselComponent: 'TVGTrendingCarouselComponent',
  TVGSimpleResponsiveBannerComponent: 'TVGSimpleResponsiveBannerComponent',
  TVGCMSMessageCollectionComponent: 'TVGCMSMessageCollectionComponent',

  staticWebContent: 'staticWebContent',
  HomePageUSPMessage: 'HomePage-USP-Message',
  MonetatePromoStrip: 'Monetate-Promo-Strip',
  RatingsReviewsBanner: 'Review-Banner-Card',
  HTMLStrip: 'HTML-strip',
  BuyItAgainRail: 'Buy-It-Again-Rail',
} as const;
