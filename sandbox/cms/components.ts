import { freeFrom } from '../cart/freeFrom';
import { concepts } from '../data/concepts';
import type { Text } from '../data/countries';
import { shopsOf } from '../data/stores';
import { hour } from '../time';
import { banner, campaignBanner, giftCardBanner } from './banner';
import type { PageContext } from './PageContext';
import { railProducts } from './railProducts';

type Component = Readonly<Record<string, unknown>>;
export type MakeComponents = (context: PageContext) => Component[];

export const heroes: MakeComponents = (context) => [
  {
    type: 'TVGRotatingImagesComponent',
    componentId: `${context.department.code}-heroes`,
    layoutName: 'TVGRotatingBanner',
    rotatingImagesData: ['season', 'sale', 'favourites'].map((name) => campaignBanner(context, name, 'hero')),
  },
];

export const single =
  (campaign: string): MakeComponents =>
  (context) => [
    { type: 'TVGSimpleResponsiveBannerComponent', ...campaignBanner(context, campaign, 'banner') },
  ];

const seeAll: Text = { en: 'See all', ar: 'عرض الكل' };

export const cards =
  (title: Text, ...campaigns: string[]): MakeComponents =>
  (context) => [
    {
      type: 'TVGTrendingCarouselComponent',
      componentId: `${context.department.code}-cards`,
      layoutName: '1X1.5',
      title: title[context.language],
      link: { linkName: seeAll[context.language], name: '', url: '/offers' },
      trendingBanners: campaigns.map((name) =>
        name === 'giftCard' ? giftCardBanner(context) : campaignBanner(context, name, 'card'),
      ),
    },
  ];

export const categories =
  (layoutName: string, title?: Text): MakeComponents =>
  (context) => {
    const { department, storefront, language } = context;
    return [
      {
        type: 'TVGCategoryCarousalComponent',
        componentId: `${department.code}-categories`,
        layoutName,
        title: title?.[language] ?? '',
        categoryBanners: department.categories.map(({ code, name, icon }, index) =>
          banner(context, {
            id: `${storefront.site}-${code}`,
            link: `/c/${code}`,
            picture: `tile/${storefront.concept}/${icon}/${index}.png`,
            name: name[language],
            title: name[language],
          }),
        ),
      },
    ];
  };

export const rail =
  (kind: Parameters<typeof railProducts>[1], title: Text): MakeComponents =>
  (context) => {
    const products = railProducts(context, kind);
    if (products.length === 0) return [];
    const isFlashSale = kind === 'sale';
    // A sale runs for six hours by the clock; its last minutes are sold with the next one.
    const saleEnd = Math.ceil((Date.now() + hour / 2) / (6 * hour)) * 6 * hour;
    return [
      {
        type: 'TVGProductCarouselComponent',
        componentId: `${context.department.code}-${kind}`,
        title: title[context.language],
        link: {
          linkName: seeAll[context.language],
          name: '',
          url: isFlashSale ? '/offers' : `/c/${context.department.categories[0].code}`,
        },
        products,
        showTimer: String(isFlashSale),
        timerStartTime: isFlashSale ? Date.now() - hour : 0,
        timerEndTime: isFlashSale ? saleEnd : 0,
      },
    ];
  };

type Promised = readonly [icon: string, title: Text, description: Text];

const collection: Promised = [
  'store',
  { en: 'Click & Collect', ar: 'استلمها بنفسك' },
  { en: 'free from a store near you', ar: 'مجانًا من أقرب متجر' },
];

/** The strip below the header: why it is good to shop here. */
export const promises: MakeComponents = ({ language, storefront, origin }) => {
  const from = freeFrom(storefront.country);
  const messages: readonly Promised[] = [
    [
      'truck',
      { en: 'Free delivery', ar: 'توصيل مجاني' },
      { en: `on orders of ${from.en} or more`, ar: `للطلبات بقيمة ${from.ar} أو أكثر` },
    ],
    ...(shopsOf(storefront.country, storefront.concept).length > 0 ? [collection] : []),
    ['rotate-ccw', { en: 'Easy returns', ar: 'إرجاع سهل' }, { en: 'within 14 days', ar: 'خلال 14 يومًا' }],
  ];
  return [
    {
      type: 'TVGCMSMessageCollectionComponent',
      componentId: 'promises',
      layoutType: 'HEADER_DELIVERY_SHIPPING_MESSAGE_v1',
      messages: messages.map(([icon, title, description]) => ({
        title: title[language],
        description: description[language],
        images: [
          { format: '', imageType: 'GALLERY', url: `${origin}/pictures/icon/${icon}.svg`, description: '' },
        ],
      })),
    },
  ];
};

/** A text without a picture; the app knows it by its id. */
export const paragraph =
  (title: Text, description: Text): MakeComponents =>
  ({ language }) => [
    {
      type: 'TVGTrendingCarouselComponent',
      componentId: 'PageParagraphComponent',
      title: title[language],
      description: description[language],
    },
  ];

const soldHere = ['orvella', 'nimbra', 'tamsik', 'brasko', 'gaddro'];

/** The brands that the multi-brand store sells, each with a page of its own. */
export const brands: MakeComponents = (context) => [
  {
    type: 'TVGTrendingCarouselComponent',
    componentId: 'brands',
    layoutName: '1X2.5',
    title: { en: 'Top brands', ar: 'أشهر العلامات' }[context.language],
    trendingBanners: soldHere
      .map((code) => (code === 'nimbra' && context.storefront.country === 'bh' ? 'elphin' : code))
      .map((code) =>
        banner(context, {
          id: `brand-${code}`,
          link: `/brand/${code}`,
          picture: `brand/${code}.png`,
          name: concepts[code].name[context.language],
        }),
      ),
  },
];

/** Links to the brand's pages elsewhere; the last one finds a store. */
export const socialLinks: MakeComponents = (context) => {
  const { concept } = context.storefront;
  const links = {
    f: `https://www.facebook.com/${concept}`,
    x: `https://twitter.com/${concept}`,
    i: `https://www.instagram.com/${concept}`,
    pin: '/storelocator',
  };
  return [
    {
      type: 'TVGTrendingCarouselComponent',
      componentId: 'social',
      layoutName: '1X4',
      trendingBanners: Object.entries(links).map(([sign, link]) =>
        banner(context, { id: `social-${sign}`, link, picture: `social/${sign}.png`, name: link }),
      ),
    },
  ];
};
