import type { Banner } from '#/features/home/models/Banner';
import type { CMSComponent } from '#/features/home/models/CMSComponent';

/** The banners of a carousel component, whichever of its two lists they stand in. */
export const bannersOf = ({ categoryBanners, trendingBanners }: CMSComponent): readonly Banner[] =>
  categoryBanners.length > 0 ? categoryBanners : trendingBanners;
