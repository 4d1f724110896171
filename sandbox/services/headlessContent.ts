import type { FastifyRequest } from 'fastify';
import { findPage } from '../cms/findPage';
import { notFound } from '../refusal';
import type { Service } from '../service';
import { originOf, storefrontOfSite } from '../storefront';

type Json = Readonly<Record<string, unknown>>;
type Page = { readonly slots: readonly { readonly slotId: string; readonly components: readonly Json[] }[] };

/** The notes above a product, a listing and the basket. */
const notes = {
  PRODUCT: {
    text: { en: 'Order by 6 PM for next-day delivery.', ar: 'اطلب قبل السادسة مساءً لتستلم غدًا.' },
    url: '/helpShipping',
  },
  CATEGORY: { text: { en: 'New styles every week.', ar: 'تصاميم جديدة كل أسبوع.' }, url: '/offers' },
  PREBASKET: {
    text: { en: 'Free returns within 14 days.', ar: 'إرجاع مجاني خلال 14 يومًا.' },
    url: '/returns',
  },
};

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
    const [media] = banner.medias as readonly { readonly url: string }[];
    return {
      name: banner.componentId,
      bannerType: banner.bannerType,
      bannerTitle: banner.bannerTitle,
      urlLinkList: banner.urlLinkList,
      linkTextList: banner.linkTextList,
      buttons: banner.buttons,
      mobileImage: {
        defaultHost: host(request),
        endpoint: 'sandbox',
        name: media.url.split('/pictures/')[1],
      },
    };
  };

  const toContentType = (request: FastifyRequest) => (component: Json) => {
    const { rotatingImagesData, categoryBanners, trendingBanners, layoutName, messages, products, ...rest } =
      component;
    // A single banner is its own component at the shop and a list of one here.
    const single = component.type === 'TVGSimpleResponsiveBannerComponent' ? [component] : [];
    const banners = (rotatingImagesData ?? categoryBanners ?? trendingBanners ?? single) as readonly Json[];
    return {
      ...rest,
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
      const language = request.query.locale === 'ar' ? 'ar' : 'en';
      const [site, ...rest] = key.split('-');
      const storefront = storefrontOfSite(site);
      const name = rest.join('-');
      if (name === 'message')
        return {
          content: {
            items: Object.entries(notes).map(([page, { text, url }]) => ({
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

  app.get<{ Params: { '*': string } }>('/i/sandbox/*', async (request, reply) =>
    reply.redirect(`/pictures/${request.params['*']}`),
  );
};
