import type { FastifyRequest } from 'fastify';
import { findProduct } from '../catalogue/findProduct';
import { pictureUrl } from '../catalogue/pictureUrl';
import { customerOf, shopper } from '../customers';
import { textOf } from '../data/countries';
import { eGiftProductAnswer } from '../giftCards/eGiftAnswers';
import { advanceOrder } from '../orders/advanceOrder';
import { detailsAnswer } from '../orders/detailsAnswer';
import { fateOf, lineStatus } from '../orders/Fate';
import { orderBook } from '../orders/orderBook';
import { orderNamed, ordersOf } from '../orders/ordersOf';
import type { PlacedOrder } from '../orders/PlacedOrder';
import { lengthenPast, pastOrders } from '../orders/pastOrders';
import { cancelReasons, returnReasons } from '../orders/reasons';
import { standingOf } from '../orders/standingOf';
import { sendMessage } from '../outbox';
import { invalid, notFound } from '../refusal';
import type { Service } from '../service';
import { languageOf, originOf } from '../storefront';
import { day, timestamp } from '../time';
import { viewerOf } from '../viewerOf';
import { addressBooks } from './addresses';

const month = 30 * day;
const periods = ['1', '3', '6', '12', '240'];

interface Line {
  readonly entryNumber?: string | number;
  readonly qty?: string | number;
}

interface Wish extends Line {
  readonly reason?: string;
  readonly note?: string | null;
  readonly bundles?: readonly Line[] | null;
}

/** The entry that a wish names, whole: a bundle by all its items. */
function placeOf({ bill }: PlacedOrder, wish: Wish): number {
  const named = (wish.bundles ?? [wish]).map(({ entryNumber, qty }) => `${entryNumber}×${qty}`).join();
  const place = bill.groups.findIndex(
    ({ shares }) => shares.map(({ entryNumber, quantity }) => `${entryNumber}×${quantity}`).join() === named,
  );
  if (place < 0) throw invalid('entryNumber', 'The order has no such line');
  return place;
}

const picturesOf = ({ cart }: PlacedOrder, request: FastifyRequest): string[] =>
  cart.eGiftCards?.map(() => eGiftProductAnswer(viewerOf(request)).images[0].url) ??
  cart.lines.map(({ code }) => pictureUrl(originOf(request), findProduct(cart.country, code), '345x345'));

export const commerce: Service = (app, state) => {
  const path = '/v2/:site/:language/users/:user/orders';

  app.get(`${path}/refineOrders`, async (request) => {
    const { storefront, language, input } = request.call;
    const { orderRefineCode = '', pageSize = '20' } = input;
    const { uid } = customerOf(request.call, state);
    if (!periods.includes(orderRefineCode)) throw invalid('orderRefineCode', 'Unknown period');
    const since = Date.now() - Number(orderRefineCode) * month;
    return {
      selectedMonthInterval: orderRefineCode,
      orderHistoryDataList: ordersOf(uid, storefront, state)
        .filter(({ placed }) => placed.getTime() >= since)
        .slice(0, Number(pageSize))
        .map((order) => ({
          code: order.code,
          placed: timestamp(order.placed),
          ...standingOf(order, language, state),
          galleryImageUrls: picturesOf(order, request),
          total: order.bill.money.price(order.bill.total),
          ...(order.cart.eGiftCards && { cartType: 'GIFTCARD' }),
        })),
    };
  });

  const customersOrder = (request: FastifyRequest) => {
    customerOf(request.call, state);
    return orderNamed(request, state);
  };

  app.get(`${path}/:code`, async (request) => detailsAnswer(customersOrder(request), request, state));

  app.post<{ Body?: { returnCancelDataList?: Wish[] } }>(
    `${path}/:code/createCancelReturn`,
    async (request) => {
      const order = customersOrder(request);
      const fate = fateOf(order, state);
      const { addressId } = request.call.input;
      const isReturn = request.call.input.isReturn === 'true';
      const wishes = request.body?.returnCancelDataList ?? [];
      if (wishes.length === 0) throw invalid('returnCancelDataList', 'No line is named', 'missing');

      const places = wishes.map((wish) => {
        const place = placeOf(order, wish);
        const { reason = '', note } = wish;
        if (lineStatus(order, fate, place) !== (isReturn ? 'RE' : 'CE'))
          throw invalid('entryNumber', 'That is no longer possible for this line');
        if (!Object.hasOwn(isReturn ? returnReasons : cancelReasons, reason))
          throw invalid('reason', 'Unknown reason');
        if (isReturn && reason === 'ResonNotListed' && !note)
          throw invalid('note', 'This reason needs a note', 'missing');
        return place;
      });
      const { owner, country, handover } = order.cart;
      const isKnown = state
        .part(addressBooks)(owner, country)
        .some(({ id }) => id === addressId);
      if (isReturn && handover?.kind === 'collect' && !isKnown)
        throw invalid('addressId', 'No address to pick up from', 'missing');

      for (const place of places) fate.changes.set(place, isReturn ? 'RI' : 'CI');
      return {
        ...detailsAnswer(order, request, state),
        returnCancelResponse: { orderNumber: order.code, returns: isReturn, success: true },
      };
    },
  );

  app.get<{ Params: { entry: string } }>(
    '/v3/:site/:language/users/:user/order/:code/resendActivationEmail/:entry',
    async (request) => {
      const card = customersOrder(request).cart.eGiftCards?.[Number(request.params.entry)];
      if (card?.fulfillmentStatus !== 'FULFILLED') return { status: false };
      sendMessage(card.recipientEmail, 'Here is your e-gift card once more');
      return { status: true };
    },
  );
};

const courierWords = textOf('Your parcel is with us.|شحنتك لدينا.');

export const open: Service = (app, state) => {
  app.get<{ Params: { id: string }; Querystring: { language?: string } }>(
    '/courier/:id',
    async ({ params, query }, reply) =>
      reply.type('text/html; charset=utf-8').send(`<!doctype html>
<meta name="viewport" content="width=device-width"><title>Courier</title>
<body dir="auto" style="margin: 24px; font: 16px/1.5 Lato, sans-serif; color: #242428">
<p>${courierWords[languageOf(query.language)]}</p><h1>${params.id.replace(/\W/g, '')}</h1>`),
  );

  app.post<{ Params: { code: string }; Body?: { site?: string } }>(
    '/sandbox/control/orders/:code/advance',
    async ({ params, body }) => {
      const past = state.part(pastOrders)(shopper.email, body?.site ?? 'orvellaae');
      const order = [...state.part(orderBook).all, ...past].find(({ code }) => code === params.code);
      if (!order) throw notFound('There is no such order', params.code);
      advanceOrder(order, state);
      return standingOf(order, 'en', state);
    },
  );

  app.put<{ Body: { count: number; site?: string } }>('/sandbox/control/order-history', async ({ body }) => {
    lengthenPast(body.site ?? 'orvellaae', body.count, state);
    return {};
  });
};
