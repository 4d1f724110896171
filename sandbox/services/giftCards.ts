import type { FastifyRequest } from 'fastify';
import { billOf } from '../cart/billOf';
import { cartBook, cartOf, cartPathV3 } from '../cart/cartBook';
import { concepts } from '../data/concepts';
import { textOf } from '../data/countries';
import { eGiftProduct } from '../giftCards/EGiftCard';
import { eGiftEntryAnswers, eGiftProductAnswer } from '../giftCards/eGiftAnswers';
import { giftCardBook } from '../giftCards/giftCardBook';
import { drawGiftCard } from '../pictures/drawGiftCard';
import { renderPng } from '../pictures/renderPng';
import { localAmount, price } from '../price';
import { invalid, notFound, Refusal } from '../refusal';
import type { Service } from '../service';
import { viewerOf } from '../viewerOf';

const { amounts, mostInBasket } = eGiftProduct;
const codeOf = (dirhams: number) => `${eGiftProduct.code}-${dirhams}`;
const full = textOf(
  `An order takes ${mostInBasket} gift cards at most|الحد الأقصى للطلب الواحد ${mostInBasket} بطاقات هدايا`,
);
const unknown = textOf('There is no such gift card|بطاقة الهدايا هذه غير متوفرة');

function recipientOf({ call }: FastifyRequest) {
  const { recipientName, recipientEmail, message = '', skinCode } = call.input;
  if (!recipientName) throw invalid('recipientName', 'The recipient needs a name');
  if (!recipientEmail?.includes('@'))
    throw invalid('recipientEmail', 'The recipient needs an e-mail address');
  if (skinCode !== 'Default') throw invalid('skinCode', 'There is no such design');
  return { recipientName, recipientEmail, message, skinCode };
}

/** E-gift cards up to their payment, which is that of any cart. */
export const commerce: Service = (app, state) => {
  const product = '/v3/:site/:language/giftcard/:code';
  const basket = cartPathV3;

  function checkProduct({ params, call }: FastifyRequest): void {
    const { code } = params as { code: string };
    if (code !== eGiftProduct.code) throw notFound(unknown[call.language], code);
  }
  function cardsOf(request: FastifyRequest) {
    const { eGiftCards } = cartOf(request, state);
    if (!eGiftCards) throw new Refusal(400, 'CartError', 'This is no basket for gift cards');
    return eGiftCards;
  }
  function entryOf(request: FastifyRequest) {
    const cards = cardsOf(request);
    const { entry } = request.params as { entry: string };
    if (!cards[Number(entry)]) throw notFound('There is no such entry', entry);
    return { cards, place: Number(entry) };
  }

  app.get(product, async (request) => {
    checkProduct(request);
    return eGiftProductAnswer(viewerOf(request));
  });
  app.get(`${product}/denominations`, async (request) => {
    checkProduct(request);
    const { country } = request.call.storefront;
    return {
      denominations: amounts.map((dirhams) => ({
        productCode: codeOf(dirhams),
        denomination: price(country, localAmount(country, dirhams)),
      })),
    };
  });

  app.get<{ Params: { user: string } }>(
    '/v3/:site/:language/users/:user/initGiftCardCart',
    async ({ params, call }) => {
      const cart = state.part(cartBook).openForGiftCards(params.user.toLowerCase(), call.storefront.country);
      return { cartId: cart.code, customerCareContact: '800 123 4567' };
    },
  );
  app.get(`${basket}/giftCardCartDetails`, async (request) => {
    const totalUnitCount = cardsOf(request).length;
    const cart = cartOf(request, state);
    const { money, subTotal, total } = billOf(cart, state);
    return {
      giftCardEntries: eGiftEntryAnswers(cart),
      subTotal: money.price(subTotal),
      totalPrice: money.price(total),
      giftCardCartEntryLimit: mostInBasket,
      totalUnitCount,
    };
  });
  app.post(`${basket}/addGiftCard`, async (request) => {
    const cards = cardsOf(request);
    const { input, language } = request.call;
    const dirhams = amounts.find((amount) => codeOf(amount) === input.productCode);
    if (!dirhams) throw invalid('productCode', 'This amount is not offered');
    if (cards.length >= mostInBasket) throw new Refusal(400, 'CartError', full[language]);
    cards.push({ ...recipientOf(request), dirhams, fulfillmentStatus: 'IN_PROGRESS' });
    return { statusCode: 'success' };
  });
  app.patch(`${basket}/giftCardEntries/:entry`, async (request) => {
    const { cards, place } = entryOf(request);
    cards[place] = { ...cards[place], ...recipientOf(request) };
    return { statusCode: 'success' };
  });
  app.delete(`${basket}/giftCardEntries/:entry`, async (request) => {
    const { cards, place } = entryOf(request);
    cards.splice(place, 1);
    return { statusCode: 'success' };
  });
};

export const open: Service = (app, state) => {
  app.get<{ Params: Record<'concept' | 'language' | 'design', string> }>(
    '/pictures/gift-card/:concept/:language/:design.png',
    async ({ params: { concept, language, design } }, reply) => {
      if (!concepts[concept]) throw notFound('No such picture');
      return reply
        .type('image/png')
        .send(
          await renderPng(
            drawGiftCard(
              concept,
              language === 'ar' || language === 'en' ? language : undefined,
              design !== '0',
              design === 'card' ? 938 : undefined,
            ),
          ),
        );
    },
  );
  app.get('/sandbox/control/gift-cards', async () => state.part(giftCardBook).all);
};
