import { campaigns } from '../data/campaigns';
import { eGiftProduct } from '../giftCards/EGiftCard';
import { day } from '../time';
import type { PageContext } from './PageContext';
import { slotsOf } from './slotsOf';

interface BannerFacts {
  readonly id: string;
  readonly link: string;
  readonly picture: string;
  /** Read aloud, and the banner's name in reports. */
  readonly name: string;
  readonly title?: string;
}

/** One picture with a link, on show since yesterday and for a month. */
export function banner({ origin }: PageContext, { id, link, picture, name, title = '' }: BannerFacts) {
  const url = `${origin}/pictures/${picture}`;
  return {
    componentId: id,
    bannerType: '',
    bannerTitle: title,
    linkUrl: link,
    linkUrlText: name,
    linkTextList: [name],
    urlLink: link,
    urlLinkList: link ? [link] : [],
    medias: ['iphone', 'android'].map((format) => ({ format, imageType: 'GALLERY', url, description: name })),
    buttons: [],
    startTime: Date.now() - day,
    endTime: Date.now() + 30 * day,
    aspectRatio: '1:1',
    order: 0,
  };
}

/** Some storefronts lay no landing pages out: there the link leads to `other`. */
export const landingPageOr = ({ storefront }: PageContext, other: string): string =>
  slotsOf(storefront, 'inhouselandingpage').length > 0 ? '/static/gifts' : other;
export const giftsLink = (context: PageContext): string => landingPageOr(context, eGiftProduct.link);

const targets: Readonly<Record<string, (context: PageContext) => string>> = {
  season: ({ department }) => `/c/${department.categories[0].code}`,
  sale: () => '/offers',
  delivery: () => '/helpShipping',
  favourites: ({ department }) => `/c/${department.categories[1].code}`,
  gifts: giftsLink,
  weekend: ({ department }) => `/c/${department.categories[2].code}`,
};

export function campaignBanner(
  context: PageContext,
  campaign: string,
  shape: 'hero' | 'banner' | 'card' | 'square',
) {
  const { department, language, storefront } = context;
  return banner(context, {
    id: `${storefront.site}-${department.code}-${campaign}-${shape}`,
    link: targets[campaign](context),
    picture: `${shape}/${storefront.concept}/${language}/${department.code}/${campaign}.png`,
    name: campaigns[campaign].title.map((line) => line[language]).join(' '),
  });
}

export const giftCardBanner = (context: PageContext) =>
  banner(context, {
    id: `${context.storefront.site}-gift-card`,
    link: eGiftProduct.link,
    picture: `gift-card/${context.storefront.concept}/${context.language}/card.png`,
    name: eGiftProduct.name[context.language],
  });
