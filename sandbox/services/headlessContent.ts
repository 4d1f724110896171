import type { FastifyRequest } from 'fastify';
import { freeFrom } from '../cart/freeFrom';
import { findPage } from '../cms/findPage';
import type { Text } from '../data/countries';
import { notFound } from '../refusal';
import type { Service } from '../service';
import { languageOf, originOf, storefrontOfSite } from '../storefront';

type Json = Readonly<Record<string, unknown>>;
type Page = { readonly slots: readonly { readonly slotId: string; readonly components: readonly Json[] }[] };

/** The notes above a product, a listing and the basket. */
const notesFor = (from: Text) => ({
  PRODUCT: {
    text: { en: `Free standard delivery from ${from.en}.`, ar: `التوصيل العادي مجاني من ${from.ar}.` },
    url: '/helpShipping',
  },
  CATEGORY: { text: { en: 'New styles every week.', ar: 'تصاميم جديدة كل أسبوع.' }, url: '/offers' },
  PREBASKET: {
    text: { en: 'Free returns within 14 days.', ar: 'إرجاع مجاني خلال 14 يومًا.' },
    url: '/returns',
  },
});

const contentKinds: readonly (readonly [RegExp, string])[] = [
  [/^(\w+)Categorypage$/, '$1categorypage-v2'],
  [/^(\w+)modularpage$/, '$1departmentpage-v2'],
  [/^(\w+?)department$/, '$1departmentpage-v2'],
];

const dateText = (time: unknown) => (time ? new Date(Number(time)).toISOString() : undefined);

/** The content service next to the shop's own: the same pages in a shape of its own. */
export const open: Service = (app) => {
  const host = (request: FastifyRequest) => new URL(originOf(request)).host;

  const toBanner = (request: FastifyRequest) => (banner: Json) => {
    const medias = banner.medias as readonly { readonly format: string; readonly url: string }[];
    const asset = (url: string) => ({
      defaultHost: host(request),
      endpoint: 'sandbox',
      name: url.split(/\/(?:pictures|videos)\//)[1],
    });
    // This service names the half first at which a line begins.
    const isArabic = (request.query as { locale?: string }).locale === 'ar';
    const inReadingOrder = (list: unknown) => (isArabic ? [...(list as string[])].reverse() : list);
    const rendition = ({ format, url }: (typeof medias)[number]) =>
      format.endsWith('-stream')
        ? { format, video: asset(url), videoProfile: 'mp4_720p' }
        : { format, image: asset(url) };
    return {
      name: banner.componentId,
      bannerType: banner.bannerType,
      bannerTitle: banner.bannerTitle,
      urlLinkList: inReadingOrder(banner.urlLinkList),
      linkTextList: inReadingOrder(banner.linkTextList),
      buttons: banner.buttons,
      ...(banner.bannerType === 'VIDEO'
        ? { medias: medias.map(rendition) }
        : { mobileImage: asset(medias[0].url) }),
    };
  };

  const toContentType = (request: FastifyRequest) => (component: Json) => {
    const { rotatingImagesData, categoryBanners, trendingBanners, layoutName, messages, products, ...rest } =
      component;
    // A single banner is its own component at the shop and a carousel of one here.
    const single = component.type === 'TVGSimpleResponsiveBannerComponent' ? [component] : [];
    const banners = (rotatingImagesData ?? categoryBanners ?? trendingBanners ?? single) as readonly Json[];
    return {
      ...rest,
      ...(single.length > 0 && { type: 'TVGTrendingCarouselComponent' }),
      mobileLayoutname: layoutName,
      [rotatingImagesData ? 'rotatingImagesData' : 'trendingBanners']: banners.map(toBanner(request)),
      ...(Array.isArray(messages) && {
        messages: messages.map(({ images, ...message }) => ({ ...message, image: images[0].url })),
      }),
      ...(Array.isArray(products) && {
        productCodes: products.map(({ code }) => code),
        showTimer: component.showTimer === 'true',
        timerStartTime: dateText(component.timerStartTime),
        timerEndTime: dateText(component.timerEndTime),
      }),
    };
  };

  app.get<{ Params: { key: string }; Querystring: { locale?: string } }>(
    '/headless/content/key/:key',
    async (request) => {
      const { key } = request.params;
      const language = languageOf(request.query.locale);
      const [site, ...rest] = key.split('-');
      const storefront = storefrontOfSite(site);
      const name = rest.join('-');
      if (name === 'message')
        return {
          content: {
            items: Object.entries(notesFor(freeFrom(storefront.country))).map(([page, { text, url }]) => ({
              page,
              message: [
                {
                  text: text[language],
                  linkname: { en: 'Find out more', ar: 'اعرف المزيد' }[language],
                  url,
                  position: 'TOP',
                  color: '#242428',
                  linkColor: '#242428',
                  backgroundColor: '#F4F4F4',
                  isRestricted: false,
                  devices: [],
                },
              ],
            })),
          },
        };

      const kind = contentKinds.find(([pattern]) => pattern.test(name));
      const page = findPage(kind ? name.replace(...kind) : name, {
        storefront,
        language,
        origin: originOf(request),
      }) as Page;
      if (name.endsWith('Listing')) {
        const buttons = page.slots[0].components[0].buttons as readonly { deptName: string; url: string }[];
        return { content: { items: buttons.map(({ deptName, url }) => ({ name: deptName, url })) } };
      }
      const slots = page.slots.filter(({ slotId }) => slotId.includes('-v2-'));
      if (slots.length === 0) throw notFound(`There is no content ${key}`, key);
      return {
        content: {
          slots: slots.map(({ slotId, components }) => ({
            slotId: slotId.split('-v2-')[1],
            isRestricted: false,
            devices: [],
            contentTypes: components.map(toContentType(request)),
          })),
        },
      };
    },
  );

  app.get<{ Params: { name: string } }>('/v/sandbox/:name/:profile', async ({ params }, reply) =>
    reply.redirect(`/videos/${params.name}`),
  );
  app.get<{ Params: { '*': string } }>('/i/sandbox/*', async (request, reply) =>
    reply.redirect(`/pictures/${request.params['*']}`),
  );
};
