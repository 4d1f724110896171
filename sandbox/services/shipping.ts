import type { FastifyRequest } from 'fastify';
import { cartAnswer } from '../cart/cartAnswer';
import { cartBook, cartOf, cartPath, cartPathV3 } from '../cart/cartBook';
import { addLines } from '../cart/lineChanges';
import { Money } from '../cart/Money';
import { stockBook } from '../catalogue/stockBook';
import { senderOf } from '../giftCards/senderOf';
import { beginPayment, billingAnswer } from '../payment/billingAnswer';
import { invalid } from '../refusal';
import type { Service } from '../service';
import { type AreaService, areaBook } from '../shipping/areaBook';
import { charges } from '../shipping/charges';
import { estimateCode } from '../shipping/deliveryTime';
import { homeDeliveryOf, notDeliverable } from '../shipping/homeDeliveryOf';
import { largeItems } from '../shipping/largeItems';
import { sameDay } from '../shipping/sameDay';
import { shippingAnswer } from '../shipping/shippingAnswer';
import { deliveryDataAnswer } from '../shipping/slotAnswers';
import { slotBook } from '../shipping/slotBook';
import { day } from '../time';
import { viewerOf } from '../viewerOf';

type InArea = { Params: { area: string } };

/** The shipping step, and home delivery up to the door of the payment. */
export const commerce: Service = (app, state) => {
  function cartInCountry(request: FastifyRequest) {
    const cart = cartOf(request, state);
    // The body of a billing call has a country of its own.
    if ((request.query as { country?: string }).country !== cart.country.toUpperCase())
      throw invalid('country', 'Not the country of this shop');
    return cart;
  }

  app.get(`${cartPath}/shippingDetails`, async (request) => {
    const cart = cartInCountry(request);
    // Checkout begins anew: the lines may have changed since the delivery was settled.
    cart.handover = undefined;
    cart.payment = undefined;
    return shippingAnswer(cart, request, state);
  });

  app.post<{ Params: { user: string } }>(
    '/v2/:site/:language/users/:user/carts/buynow-add',
    async (request) => {
      const { storefront, input } = request.call;
      const cart = state.part(cartBook).openDirect(request.params.user.toLowerCase(), storefront.country);
      const [{ quantity }] = addLines(
        cart,
        [{ code: input.code, quantity: input.qty }],
        state.part(stockBook),
      );
      const page = shippingAnswer(cart, request, state);
      return {
        tvgBillingPageData: page,
        addresses: page.shippingAddress,
        clickCollectData: page.clickCollectData,
        tvgDeliveryData: page.tvgDeliveryData,
        cartEligibleForSamedayDelivery: page.cartEligibleForSamedayDelivery,
        deliveryEstimateServiceEnabled: page.deliveryEstimateServiceEnabled,
        deliveryEstimateMessage: page.deliveryEstimateMessage,
        isVPRTItem: !!largeItems.brandOf(cart),
        cartModificationData: {
          statusCode: 'success',
          quantity,
          quantityAdded: quantity,
          totalQuantity: quantity,
          entry: page.cart.entries[0],
        },
      };
    },
  );

  app.post(`${cartPath}/changeDeliveryMode`, async (request) => {
    const cart = cartOf(request, state);
    const isClickCollect = request.call.input.isClickCollect === 'true';
    if (cart.handover?.kind === (isClickCollect ? 'home' : 'collect')) cart.handover = undefined;
    return { isClickCollect };
  });

  app.get<InArea>(`${cartPath}/getDeliveryEstimate/:area`, async (request) => {
    const cart = cartOf(request, state);
    const area = state.part(areaBook).find(cart.country, request.params.area);
    const orderEntries = cartAnswer(cart, viewerOf(request), state)
      .entries.flatMap((entry) => ('entries' in entry ? entry.entries : [entry]))
      .filter(({ product }) => area.lacks(product.code));
    const days = area.isNextDay ? 1 : 3;
    return {
      isCartSDDEligible: area.isSameDay && state.part(sameDay).takes(cart),
      deliveryEstimateMessage: estimateCode(area.isNextDay),
      daysToDelivery: String(days),
      orderDeliveryDate: new Date(Date.now() + days * day).toISOString(),
      itemsOutOfStockForArea: orderEntries.length > 0,
      outOfStockProducts: { orderEntries },
    };
  });

  app.get<InArea>(`${cartPath}/region/:area/sameDayDeliveryCost`, async (request) => {
    const cart = cartInCountry(request);
    const { isSameDay } = state.part(areaBook).find(cart.country, request.params.area);
    const money = new Money(cart.country);
    return isSameDay && state.part(sameDay).takes(cart)
      ? { sameDayDeliveryCost: money.priceOfDirhams(charges.sameDay) }
      : {};
  });

  app.get(`${cartPath}/region/areas/slots`, async (request) => {
    const cart = cartOf(request, state);
    const area = state.part(areaBook).find(cart.country, request.call.input.area);
    if (area.region !== request.call.input.region) throw invalid('region', 'The area lies in another region');
    if (area.largeItems === 'refused') throw notDeliverable();
    return deliveryDataAnswer(cart, state, area);
  });

  app.post(`${cartPathV3}/billingDetails`, async (request) => {
    const cart = cartInCountry(request);
    if (cart.eGiftCards) cart.sender = senderOf(request.body);
    // Without an address the call only asks again about what is settled.
    else if (!cart.handover || Object.keys(request.body ?? {}).length > 0)
      cart.handover = homeDeliveryOf(request, cart, state);
    beginPayment(cart, request, state);
    return billingAnswer(cart, request, state);
  });
};

export const open: Service = (app, state) => {
  app.patch<InArea & { Body: Partial<AreaService> }>(
    '/sandbox/control/areas/:area',
    async ({ params, body }) => {
      state.part(areaBook).changes.set(params.area, body);
      return body;
    },
  );
  /** Other shoppers take a window, so many days from now. */
  app.post<{ Body: { region: string; inDays: number; slotNo: number } }>(
    '/sandbox/control/slots/fill',
    async ({ body }) => {
      state.part(slotBook).fill(body.region, body.inDays, body.slotNo);
      return body;
    },
  );
};
