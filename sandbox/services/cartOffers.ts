import type { FastifyRequest } from 'fastify';
import { billOf } from '../cart/billOf';
import type { Cart } from '../cart/Cart';
import { cartAnswer } from '../cart/cartAnswer';
import { cartBook, cartOf, cartPath } from '../cart/cartBook';
import { charity, maxAllowedVouchers, points, promoCodes } from '../cart/offers';
import { customerOf } from '../customers';
import { giftCardBook } from '../giftCards/giftCardBook';
import { localAmount, price } from '../price';
import { invalid, Refusal } from '../refusal';
import type { Service } from '../service';
import { originOf } from '../storefront';
import { viewerOf } from '../viewerOf';

const voucherRefused = (key: string) => new Refusal(400, 'VoucherOperationError', `voucher.${key}`);
const cardRefused = (key: string) => new Refusal(400, 'GiftCardError', `tvg.giftcard.${key}`);
const pointsRefused = (key: string) => new Refusal(400, 'LoyaltyError', `loyalty.${key}`);

/** What changes a cart's total besides its lines: promo codes, gift cards, points and a donation. */
export const commerce: Service = (app, state) => {
  const answer = (cart: Cart, request: FastifyRequest) => cartAnswer(cart, viewerOf(request), state);

  app.post(`${cartPath}/vouchers`, async (request) => {
    const cart = cartOf(request, state);
    const code = (request.call.input.voucherId ?? '').toUpperCase();
    const offer = promoCodes.get(code);
    if (!offer) throw voucherRefused('not.found');
    if (cart.promoCodes.includes(code)) throw voucherRefused('already.applied');
    if (cart.promoCodes.length >= maxAllowedVouchers) throw voucherRefused('apply.limit.exceeded');
    const [tried] = billOf({ ...cart, promoCodes: [code] }, state).vouchers;
    if (offer.isExpired || !tried.isValid || cart.lines.length === 0)
      throw voucherRefused('cannot.be.redeemed');
    cart.promoCodes.push(code);
    return answer(cart, request);
  });
  app.delete<{ Params: { code: string } }>(`${cartPath}/vouchers/:code`, async (request) => {
    const cart = cartOf(request, state);
    const index = cart.promoCodes.indexOf(request.params.code.toUpperCase());
    if (index < 0) throw voucherRefused('not.found');
    cart.promoCodes.splice(index, 1);
    return answer(cart, request);
  });

  app.post(`${cartPath}/gift-card/apply`, async (request) => {
    const cart = cartOf(request, state);
    const { cardNumber, pin } = request.call.input;
    const card = state.part(giftCardBook).find(cardNumber);
    if (!card) throw cardRefused('card.not.found');
    if (card.pin !== pin) throw cardRefused('invalid.claim.code');
    if (card.isExpired) throw cardRefused('card.expired');
    if (card.balance === 0) throw cardRefused('insufficient.balance');
    if (cart.giftCards.some(({ number }) => number === cardNumber)) throw cardRefused('already.applied');
    if (billOf(cart, state).total === 0) throw cardRefused('cannot.apply');
    cart.giftCards.push(card);
    return answer(cart, request);
  });
  app.post(`${cartPath}/gift-card/remove`, async (request) => {
    const cart = cartOf(request, state);
    const applied = answer(cart, request).appliedGiftCards.giftCards;
    const index = applied.findIndex(({ id }) => id === request.call.input.giftCardPId);
    if (index < 0) throw cardRefused('card.not.found');
    cart.giftCards.splice(index, 1);
    return answer(cart, request);
  });

  app.post('/v2/:site/:language/users/:user/loyalty/redeemPoints', async (request) => {
    const { storefront, input } = request.call;
    const cart = state
      .part(cartBook)
      .find(customerOf(request.call, state).uid, storefront.country, input.cartId);
    const { account, most } = billOf(cart, state).loyalty;
    const wanted = Number(input.redeemPoints);
    if (!Number.isInteger(wanted) || wanted < 0) throw invalid('redeemPoints', 'Points are a whole number');
    if (!account.okToRedeem) throw pointsRefused('card.is.not.ok.to.redeem');
    if (wanted > most) throw pointsRefused('not.enough.points');
    if (wanted > 0 && wanted < points.least) throw pointsRefused('minimum.points.to.redeem');
    cart.points = wanted;
    return { cart: answer(cart, request) };
  });

  const donation = '/v2/:site/:language/donation';
  const amountsIn = (country: string) =>
    charity.amounts.map((it) => price(country, localAmount(country, it)));

  app.get(`${donation}/getpartnerdetails`, async (request) => {
    const { language, storefront } = request.call;
    return {
      pk: charity.pk,
      name: charity.name[language],
      headLine: charity.headLine[language],
      logo: `${originOf(request)}/pictures/charity/${language}.png`,
      descriptionLink: charity.page,
      prices: amountsIn(storefront.country),
    };
  });
  app.post<{ Body: { partnerPk?: string; price?: number; isSelected?: boolean; cartId?: string } }>(
    `${donation}/donate`,
    async (request) => {
      const { user, storefront } = request.call;
      const { partnerPk, price: amount = 0, isSelected, cartId } = request.body;
      const book = state.part(cartBook);
      // Here a guest's cart answers to either of its names.
      const by = book.all.some(({ guid }) => guid === cartId) ? 'guid' : 'code';
      const cart = book.find(user, storefront.country, cartId, by);
      if (partnerPk !== charity.pk) throw invalid('partnerPk', 'Unknown partner');
      if (isSelected && !amountsIn(cart.country).some(({ value }) => value === amount))
        throw invalid('price', 'This amount is not offered');
      cart.donation = isSelected ? amount : 0;
      return { cart: answer(cart, request) };
    },
  );
};
