import { randomUUID } from 'node:crypto';
import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyReply, FastifyRequest } from 'fastify';
import { billOf } from '../cart/billOf';
import type { Cart } from '../cart/Cart';
import { cartBook } from '../cart/cartBook';
import { validationOf } from '../cart/validationOf';
import { textOf } from '../data/countries';
import { escaped } from '../escaped';
import { orderAnswer } from '../orders/orderAnswer';
import { orderBook } from '../orders/orderBook';
import type { PlacedOrder } from '../orders/PlacedOrder';
import { sendOrderCode } from '../orders/sendOrderCode';
import { authorise } from '../payment/authorise';
import { resultRoute, resultUrl, sendResult } from '../payment/gatewayPages';
import { cash, isCardMode, paymentOf } from '../payment/Payment';
import { notFound } from '../refusal';
import type { Service } from '../service';
import { estimateOf } from '../shipping/deliveryTime';
import { slotBook } from '../shipping/slotBook';
import type { SandboxState } from '../state';
import { type Language, originOf } from '../storefront';
import { anonymous } from '../tokens';
import { cardsOf } from './cards';

const slowBank = 8000;
const result = 'processPaymentResponse';

/** An order that waits for the shopper's yes on the page of a bank or service. */
interface Attempt {
  readonly order: PlacedOrder;
  readonly by: string;
  readonly language: Language;
  readonly returnUrl: string;
  /** The code of the refusal, or none once it is paid. */
  outcome?: { readonly statusCode?: string };
}
const attempts = () => new Map<string, Attempt>();

function attemptOf(state: SandboxState, reference = ''): Attempt {
  const attempt = state.part(attempts).get(reference);
  if (!attempt) throw notFound('There is no such payment', reference);
  return attempt;
}

const validation = (paymentStatus: string, statusCode?: string, params: readonly string[] = []) => ({
  cartValidationResponse: {
    authorizationResult: { paymentStatus },
    globalErrors: statusCode ? [{ statusCode, params }] : [],
  },
});

function obstacleOf(cart: Cart, state: SandboxState): string | undefined {
  const { globalErrors, cartEntryErrors, voucherErrorMessageMap } = validationOf(cart, state);
  if (globalErrors[0]) return globalErrors[0].statusCode;
  if (cartEntryErrors.length > 0) return 'reservation.failure.code';
  if (voucherErrorMessageMap.length > 0) return 'cart.generic.global.error';
  const slot = cart.handover?.kind === 'home' && cart.handover.slot;
  return slot && !state.part(slotBook).isFree(slot, cart)
    ? 'vprt.slot.notavailable.error.message'
    : undefined;
}

function orderOf(cart: Cart, { call, body }: FastifyRequest, state: SandboxState): PlacedOrder {
  const { mode, cardId } = paymentOf(cart);
  const { handover, owner, sender } = cart;
  const bill = billOf(cart, state);
  const contact =
    handover?.kind === 'home'
      ? { ...handover.address, mobileNumber: handover.address.cellphone }
      : (handover?.contact ?? (sender && { ...sender, mobileNumber: sender.cellphone }));
  const paysByCard = bill.total > 0 && (isCardMode(mode) || mode === 'EMI');
  return {
    code: state.part(orderBook).nextCode(),
    storefront: call.storefront,
    placed: new Date(),
    status: 'CREATED',
    cart: structuredClone(cart),
    bill,
    card: paysByCard ? cardsOf(cart, state).find(({ id }) => id === cardId) : undefined,
    provider: call.input.bankName ?? call.input.walletName,
    email: owner === anonymous ? (contact?.email ?? '') : owner,
    mobileNumber: contact?.mobileNumber ?? '',
    wantsNewsletter: (body as { subscribeNewsLetter?: boolean }).subscribeNewsLetter,
    awaitsCode: owner === anonymous && mode === cash && bill.total > 0,
  };
}

export const commerce: Service = (app, state) => {
  /** A bank's check comes as a page that posts itself; a service's page by its address. */
  function forward(order: PlacedOrder, by: string, isCheck: boolean, request: FastifyRequest) {
    const reference = randomUUID();
    const returnUrl = `${resultUrl(request, result)}?reference=${reference}`;
    state.part(attempts).set(reference, { order, by, language: request.call.language, returnUrl });
    const page = `${originOf(request)}/gateway/payments/${reference}`;
    return isCheck
      ? {
          encodedHtml: `<form method="post" action="${page}"></form><script>document.forms[0].submit()</script>`,
        }
      : { isRedirectURL: true, redirectURL: page };
  }

  // Refusals are answers like any other here.
  app.post<{ Params: { user: string } }>('/v2/:site/:language/users/:user/placeorder', async (request) => {
    const { storefront, input } = request.call;
    const cart = state
      .part(cartBook)
      .find(request.params.user.toLowerCase(), storefront.country, input.cartId);
    const obstacle = obstacleOf(cart, state);
    if (obstacle)
      return {
        cartValidationResponse: { ...validationOf(cart, state), globalErrors: [{ statusCode: obstacle }] },
      };

    const order = orderOf(cart, request, state);
    const verdict = authorise(cart, order.bill, order.card, request.call);
    if (verdict.kind === 'refused') return validation('FAILURE', verdict.statusCode, verdict.params);
    const answer = (authorizationResult: object) => ({
      order: orderAnswer(order, request, state),
      cartValidationResponse: { authorizationResult },
      guestUser: cart.owner === anonymous,
      isClickCollect: cart.handover?.kind === 'collect',
      deliveryEstimateMessage: estimateOf(cart, state),
    });
    if ('by' in verdict)
      return answer({
        paymentStatus: 'FORWARD',
        ...forward(order, verdict.by, verdict.kind === 'challenged', request),
      });

    state.part(orderBook).take(order);
    if (order.awaitsCode) sendOrderCode(order);
    if (verdict.kind === 'slow') await wait(slowBank);
    if (verdict.kind !== 'pending') return answer({ paymentStatus: 'SUCCESS' });
    order.status = 'ON_VALIDATION';
    return validation('FAILURE', 'checkout.payment.pending.issue');
  });

  app.route<{ Querystring: { reference?: string } }>({
    method: ['GET', 'POST'],
    url: resultRoute(result),
    config: { withoutToken: true },
    async handler({ query }, reply) {
      const { outcome } = attemptOf(state, query.reference);
      const isPaid = outcome && !outcome.statusCode;
      return sendResult(reply, validation(isPaid ? 'SUCCESS' : 'FAILURE', outcome?.statusCode));
    },
  });
};

const words = {
  asks: textOf('Do you approve this payment?|هل توافق على هذه الدفعة؟'),
  order: textOf('Order|الطلب'),
  approve: textOf('Approve|موافقة'),
  decline: textOf('Decline|رفض'),
};

const isPayLater = (mode = ''): boolean => mode.startsWith('TABBY_');

/** These pages change their own address while they are looked at. */
const planStep = `<script>history.pushState(null, '', '?step=plan')</script>`;

const questionPage = ({ order, by, language }: Attempt, action: string) => `<!doctype html>
<html lang="${language}" dir="${language === 'ar' ? 'rtl' : 'ltr'}">
<meta name="viewport" content="width=device-width"><title>${escaped(by)}</title>
<style>
body { margin: 0; padding: 32px 20px; background: #f3f5f8; color: #242428; font: 16px/1.5 Lato, sans-serif; text-align: center }
form { max-width: 340px; margin: auto; padding: 24px; border-radius: 12px; background: #fff }
button { width: 100%; margin-top: 12px; padding: 12px; border: 1px solid #1d3f72; border-radius: 6px; background: #fff; color: #1d3f72; font: inherit }
button[value=approve] { background: #1d3f72; color: #fff }
</style>
<form method="post" action="${action}">
<h2 dir="auto">${escaped(by)}</h2><p>${words.asks[language]}</p>
<h1 dir="ltr">${order.bill.money.written(order.bill.total)}</h1><p>${words.order[language]} ${order.code}</p>
<button name="answer" value="approve">${words.approve[language]}</button>
<button name="answer" value="decline">${words.decline[language]}</button>
</form>${isPayLater(order.cart.payment?.mode) ? planStep : ''}</html>`;

/** Banks lead back by an address, wallets by a script, and pay-later services by a form that posts itself. */
function leadBack(reply: FastifyReply, { order, returnUrl }: Attempt) {
  const { mode = '' } = order.cart.payment ?? {};
  const page = (html: string) => reply.type('text/html; charset=utf-8').send(`<!doctype html>${html}`);
  if (mode === 'WALLET' || mode === 'PAYPAL')
    return page(`<script>location.replace(${JSON.stringify(returnUrl)})</script>`);
  return isPayLater(mode)
    ? page(
        `<form method="post" action="${escaped(returnUrl)}"></form><script>document.forms[0].submit()</script>`,
      )
    : reply.redirect(returnUrl, 303);
}

export const open: Service = (app, state) => {
  function settle({ order }: Attempt, isApproved: boolean): Attempt['outcome'] {
    if (!isApproved)
      return {
        statusCode: order.card ? 'checkout.card.3d.secure.error' : 'checkout.error.authorization.failed',
      };
    // The page may have been left open while the cart changed, or was paid another way.
    const cart = state.part(cartBook).all.find(({ code }) => code === order.cart.code);
    if (!cart || billOf(cart, state).total !== order.bill.total)
      return { statusCode: 'checkout.placeOrder.failed' };
    state.part(orderBook).take(order);
    return {};
  }

  app.route<{ Params: { reference: string }; Body?: { answer?: string } }>({
    method: ['GET', 'POST'],
    url: '/gateway/payments/:reference',
    async handler({ params, body, url }, reply) {
      const attempt = attemptOf(state, params.reference);
      if (body?.answer) attempt.outcome ??= settle(attempt, body.answer === 'approve');
      if (attempt.outcome) return leadBack(reply, attempt);
      return reply.type('text/html; charset=utf-8').send(questionPage(attempt, url));
    },
  });

  app.get('/sandbox/control/orders', async () =>
    state
      .part(orderBook)
      .all.map(({ bill, ...order }) => ({ ...order, charged: bill.money.price(bill.total).value })),
  );
};
