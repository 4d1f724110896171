// The multi-brand store's pages, shared by its country records.
export const storeDepartments = ['women', 'homeandliving', 'kids', 'beauty', 'men'];

export const storeHome = (strips = 'HTML-strip') =>
  `Banner ${strips} A B C Review-Banner-Card D Buy-It-Again-Rail E +TrendingOffersSlot +TopBrandsSlot +NewArrivalsSlot +BrandedOffersSlot TVStrandsCarousel +GreatRewardsSlot +SocialMediaSlot`;

/** The cross-department list without the promotion strip and with one USP slot. Only the home lookup of a themed storefront gives it. */
export const crossHome = (cross: string[], usp = cross[4]) => [cross[1], cross[2], usp, ...cross.slice(5)];

/** Android landing pages of the brands sold in the store. The app carries these lists and reads them nowhere. */
export const landingPages = (site: string, strips: boolean) => {
  const page = (brand: string, names: string) => {
    const all = names
      .split(' ')
      .map((name) => (name.startsWith('+') ? `${site}-${brand}-LandingPage${name.slice(1)}` : name));
    return strips ? all : all.filter((name) => name !== 'HTML-strip');
  };
  const rail = strips ? ' Buy-It-Again-Rail' : '';
  const clothes = `+RotatingBannerSlot HTML-strip TVGSubCategory +Section3ASlot +MiddleBannerSlot +Section3BSlot +Section3CSlot${rail} +-bottomRowBannerSlot`;
  return {
    [`${site}NimbraLandingPage`]: page(
      'Nimbra',
      '+RotatingBannerSlot HTML-strip TVGSubCategory +Section3ASlot +MiddleBannerSlot +Section3BSlot +Section3CSlot +Section3DSlot Buy-It-Again-Rail +Section3ESlot +-bottomRowBannerSlot',
    ),
    [`${site}TamsikLandingPage`]: page('Tamsik', clothes),
    [`${site}BraskoLandingPage`]: page('Brasko', clothes),
    [`${site}OrvellaLandingPage`]: page(
      'Orvella',
      `+RotatingBannerSlot HTML-strip TVGSubCategory +Section3ASlot +MiddleBannerSlot +Section3BSlot +-bottomRowBannerSlot +-bottomBannerSlot +Section3ESlot${rail} +Section3FSlot`,
    ),
    [`${site}GaddroLandingPage`]: page(
      'gaddro',
      '+RotatingBannerSlot HTML-strip +Section3ASlot +MiddleBannerSlot +Section3BSlot +Section3CSlot dastrelsa-gaddro-LandingPageSection3DSlot Buy-It-Again-Rail +-bottomRowBannerSlot +Section3ESlot TVGParagraphWebPageComponentOne TVGParagraphWebPageComponentTwo',
    ),
  };
};
