import type { FastifyRequest } from 'fastify';
import { billOf } from '../cart/billOf';
import type { Cart } from '../cart/Cart';
import { cartAnswer } from '../cart/cartAnswer';
import { cartBook, cartOf, cartPath } from '../cart/cartBook';
import { Money } from '../cart/Money';
import { instalmentsFrom } from '../cart/offers';
import { type Bank, partnerBankOf } from '../data/banks';
import { textOf } from '../data/countries';
import { billingAnswer } from '../payment/billingAnswer';
import { instalmentAnswer, partnerBanks } from '../payment/instalmentAnswer';
import { modeAnswers } from '../payment/modes';
import { cash, nothingToPay, partnerCard, paymentOf, recordIn } from '../payment/Payment';
import type { Service } from '../service';
import { originOf } from '../storefront';
import { viewerOf } from '../viewerOf';
import { cardsOf } from './cards';

const { percent } = partnerCard;
/** Why this way to pay is refused: a key, for which each shop has its own words. */
function refusalOf(mode: string | undefined, { handover }: Cart): string {
  if (mode !== cash) return 'payment.mode.not.supported';
  return handover?.kind === 'home'
    ? 'text.payment.error.cod.optiob.exceed.threshold'
    : 'clickcollect.invalid.payment.mode';
}
const promotionOf = ({ name: { en, ar } }: Bank) => ({
  title: textOf(`${percent}% off with ${en} cards|خصم ${percent}% ببطاقات ${ar}`),
  terms: textOf(
    `<p><b>${percent}% off</b> the goods when you pay with a ${en} card.</p>|<p><b>خصم ${percent}%</b> على المنتجات عند الدفع ببطاقة ${ar}.</p>`,
  ),
});

/** The choices of the payment step (mode, card and store credit), and the banks that offer instalments. */
export const commerce: Service = (app, state) => {
  app.get('/v2/:site/:language/emiPartnerBanks', async (request) => {
    const { language, storefront } = request.call;
    const { country } = storefront;
    const money = new Money(country);
    const shop = `${originOf(request)}/${country}/${language}`;
    return {
      emiPartnerBankList: partnerBanks(country, money.ofDirhams(instalmentsFrom), money, language).map(
        (bank) => ({
          ...bank,
          active: true,
          bankThreshold: money.priceOfDirhams(instalmentsFrom).value,
          logourl: `${originOf(request)}/pictures/bank/${language}/${bank.issuerCode}.png`,
          url: `${shop}/instalments`,
        }),
      ),
    };
  });

  const changed = (cart: Cart, request: FastifyRequest) => ({
    cart: cartAnswer(cart, viewerOf(request), state),
    installmentData: instalmentAnswer(cart, billOf(cart, state), request.call.language, originOf(request)),
  });
  const binIn = ({ call }: FastifyRequest) => Number(call.input.cardBinNumber) || undefined;

  app.post(`${cartPath}/changePayMode`, async (request) => {
    const cart = cartOf(request, state);
    const payment = paymentOf(cart);
    const { language, input } = request.call;
    const bill = billOf(cart, state);
    const mode = modeAnswers(cart, bill, language).find(({ code }) => code === input.payMode);
    if (mode?.enabled) Object.assign(payment, { mode: mode.code, bin: binIn(request), plan: undefined });
    else if (input.payMode !== nothingToPay || bill.total > 0)
      return { status: 'FAILED', message: refusalOf(input.payMode, cart) };
    return { status: 'SUCCESS', ...changed(cart, request) };
  });

  app.post(`${cartPath}/cardPromotions`, async (request) => {
    const cart = cartOf(request, state);
    paymentOf(cart).bin = binIn(request);
    return changed(cart, request);
  });
  app.get(`${cartPath}/cardpromotion/messages`, async (request) => {
    const { title, terms } = promotionOf(partnerBankOf(cartOf(request, state).country));
    const { language } = request.call;
    return { promoMessages: [{ description: title[language], tooltipDescription: terms[language] }] };
  });

  // By the code, also for a guest.
  app.post<{ Params: { user: string; cart: string } }>(`${cartPath}/selectWallet`, async (request) => {
    const { params, call } = request;
    const cart = state
      .part(cartBook)
      .find(params.user.toLowerCase(), call.storefront.country, params.cart, 'code');
    paymentOf(cart).usesCredit = call.input.walletSelected === 'true';
    return cartAnswer(cart, viewerOf(request), state);
  });

  app.post(`${cartPath}/postBillingSavedCard`, async (request) => {
    const cart = cartOf(request, state);
    const { paymentInfoId, tvgInstallmentInfoData } = request.call.input;
    const card = cardsOf(cart, state).find(({ id }) => id === paymentInfoId);
    if (card)
      Object.assign(paymentOf(cart), {
        cardId: card.id,
        bin: card.bin,
        plan: recordIn(tvgInstallmentInfoData),
      });
    else if (billOf(cart, state).total > 0)
      return {
        cartValidationResponse: { globalErrors: [{ statusCode: 'checkout.card.invalid.details.error' }] },
      };
    return billingAnswer(cart, request, state);
  });
};
