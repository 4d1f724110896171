import { campaigns } from '../data/campaigns';
import { concepts } from '../data/concepts';
import type { Text } from '../data/countries';
import { banner, campaignBanner, giftsLink } from './banner';
import type { MakeComponents } from './components';
import type { PageContext } from './PageContext';

function filmBanner(context: PageContext) {
  const { origin, language, storefront, department } = context;
  const link = `/c/${department.categories[0].code}`;
  const poster = banner(context, {
    id: `${storefront.site}-${department.code}-film`,
    link,
    picture: `film/${storefront.concept}.png`,
    name: concepts[storefront.concept].name[language],
  });
  const streams = poster.medias.map((media) => ({
    ...media,
    format: `${media.format}-stream`,
    url: `${origin}/videos/${storefront.concept}.mp4`,
  }));
  return {
    ...poster,
    bannerType: 'VIDEO',
    medias: [...poster.medias, ...streams],
    buttons: [{ text: campaigns.season.button[language], url: link }],
  };
}

const titled =
  (id: string, title: Text, makeBanner: (context: PageContext) => object): MakeComponents =>
  (context) => [
    {
      type: 'TVGTrendingCarouselComponent',
      componentId: `${context.department.code}-${id}`,
      title: title[context.language],
      trendingBanners: [makeBanner(context)],
    },
  ];

/** The blocks of a page that are more than pictures in a row. */
export const showcases = {
  film: titled('film', { en: 'In the spotlight', ar: 'تحت الأضواء' }, filmBanner),

  /** Rotating banners that begin with the film; all are square, as it is. */
  filmFirst: (context) => [
    {
      type: 'TVGRotatingImagesComponent',
      componentId: `${context.department.code}-heroes`,
      layoutName: 'TVGRotatingBanner',
      rotatingImagesData: [
        filmBanner(context),
        ...['sale', 'favourites'].map((name) => campaignBanner(context, name, 'square')),
      ],
    },
  ],

  /** One picture whose halves lead to two places, the left one named first. */
  pair: titled('pair', { en: 'Don’t miss', ar: 'لا تفوّت' }, (context) => {
    const { storefront, language, department } = context;
    const halves = ['favourites', 'weekend'].map((name) => campaignBanner(context, name, 'card'));
    return {
      ...banner(context, {
        id: `${storefront.site}-${department.code}-pair`,
        link: halves[0].urlLink,
        picture: `pair/${storefront.concept}/${language}/${department.code}/favourites+weekend.png`,
        name: halves[0].linkUrlText,
      }),
      urlLinkList: halves.map(({ urlLink }) => urlLink),
      linkTextList: halves.map(({ linkUrlText }) => linkUrlText),
    };
  }),

  /** Cards under the centred heading of the group's own brands. */
  ownBrand: (context) => {
    const { language, storefront, department } = context;
    return [
      {
        type: 'TVGTrendingCarouselComponent',
        componentId: `${department.code}-own-brand`,
        layoutName: '1X2.5',
        titleStyleDesign: 'sec_title',
        descStyleDesign: 'sec_desc',
        title: { en: 'Only at', ar: 'حصريًا لدى' }[language],
        header: concepts[storefront.concept].name[language],
        description: { en: 'Designed by us, made to be kept.', ar: 'من تصميمنا، وصُنعت لتدوم.' }[language],
        link: { linkName: campaigns.gifts.button[language], name: '', url: giftsLink(context) },
        trendingBanners: ['season', 'sale', 'gifts', 'delivery'].map((name) =>
          campaignBanner(context, name, 'card'),
        ),
      },
    ];
  },
} satisfies Readonly<Record<string, MakeComponents>>;
