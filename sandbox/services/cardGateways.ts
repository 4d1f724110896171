import { createHash, randomUUID } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import type { Cart } from '../cart/Cart';
import { cartOf, cartPath } from '../cart/cartBook';
import type { Call } from '../commerce';
import { customerOf } from '../customers';
import { countries } from '../data/countries';
import { exampleMobile } from '../mobiles';
import { newKey } from '../newKey';
import { resultRoute, resultUrl, sendResult } from '../payment/gatewayPages';
import { paymentOf, recordIn } from '../payment/Payment';
import { invalid, notFound } from '../refusal';
import type { Service } from '../service';
import type { SandboxState } from '../state';
import { originOf } from '../storefront';
import { anonymous } from '../tokens';
import { addressBooks } from './addresses';
import { cardAnswer, cardBoxes, type SavedCard } from './cards';

const results = { checkout: 'parseSubcriptionResponse', account: 'add-payment' };

/** A card that the backend expects to hear of from the gateway. */
interface Registration {
  readonly call: Call;
  readonly cart?: Cart;
  readonly acceptUrl: string;
  result?: object;
}
const registrations = () => new Map<string, Registration>();

function registrationOf(state: SandboxState, reference = ''): Registration {
  const registration = state.part(registrations).get(reference);
  if (!registration) throw notFound('There is no such request', reference);
  return registration;
}

const sign = (...fields: readonly (string | undefined)[]) =>
  createHash('sha256').update(fields.join('|')).digest('hex');

function checkRecords({ input, user, storefront }: Call, cart: Cart | undefined, state: SandboxState): void {
  const caller = recordIn(input.authenticationData);
  const cartId = user === anonymous ? cart?.guid : cart?.code;
  if (!caller?.accessToken || String(caller.userId).toLowerCase() !== user || caller.cartId !== cartId)
    throw invalid('authenticationData', 'The record names another caller');
  const address = (recordIn(input.billingAddressData)?.address ?? {}) as Record<string, string | undefined>;
  const isKnown = state
    .part(addressBooks)(user, storefront.country)
    .some(({ id }) => id === address.addressID);
  if (!isKnown && !(address.firstName && address.line1 && address.countryIso))
    throw invalid('billingAddressData', 'Please enter a billing address');
}

export const commerce: Service = (app, state) => {
  function signedRequest(request: FastifyRequest, cart?: Cart) {
    const { call } = request;
    const { country } = call.storefront;
    checkRecords(call, cart, state);
    const isIndia = country === 'in';
    const token = randomUUID();
    // India's form carries records of its own making.
    const signature = isIndia
      ? sign(token)
      : sign(token, call.input.authenticationData, call.input.billingAddressData);
    const acceptUrl = resultUrl(request, cart ? results.checkout : results.account);
    state.part(registrations).set(token, { call, cart, acceptUrl });
    const own = isIndia
      ? {
          customerId: call.user,
          email: call.user === anonymous ? '' : call.user,
          phNumber: exampleMobile(country),
        }
      : {
          access_code: 'sandbox-access',
          merchant_identifier: 'sandbox-merchant',
          service_command: 'TOKENIZATION',
          token_name: randomUUID(),
          currency: countries[country].currency.isocode,
          language: call.language,
        };
    const actionUrl = `${originOf(request)}/gateway/cards/${isIndia ? 'india' : 'gulf'}`;
    return { status: 'SUCCESS', subscriptionRequestToken: token, signature, acceptUrl, actionUrl, ...own };
  }

  app.post(`${cartPath}/getPaymentSubscriptionData`, async (request) =>
    signedRequest(request, cartOf(request, state)),
  );
  app.post('/v2/:site/:language/customer/getPaymentIdForCustomer', async (request) => {
    customerOf(request.call, state);
    return signedRequest(request);
  });

  for (const name of Object.values(results))
    app.get<{ Querystring: { reference?: string } }>(
      resultRoute(name),
      { config: { withoutToken: true } },
      async ({ query }, reply) =>
        sendResult(reply, registrationOf(state, query.reference).result ?? failure()),
    );
};

const failure = (message = 'payment.gateway.error') => ({ errors: { type: 'PaymentError', message } });

const addsUp = (number: string) =>
  [...number].reverse().reduce((sum, digit, place) => {
    const value = Number(digit) * (1 + (place % 2));
    return sum + (value > 9 ? value - 9 : value);
  }, 0) %
    10 ===
  0;

function brandOf(number: string): SavedCard['type'] {
  if (/^3[47]/.test(number)) return ['amex', 'American Express'];
  if (/^(508|6)/.test(number)) return ['rupay', 'RuPay'];
  return number.startsWith('4') ? ['visa', 'Visa'] : ['mastercard', 'Mastercard'];
}

type Form = Readonly<Record<string, string | undefined>>;

const isWanted = (record: string | undefined, wish: string) => recordIn(record)?.[wish] !== 'false';

/** Each gateway's own names for what a form brings. */
const readers = {
  gulf: (form: Form) => ({
    reference: form.merchant_reference,
    isSigned: form.signature === sign(form.merchant_reference, form.merchant_extra3, form.merchant_extra),
    returnUrl: form.return_url,
    number: form.card_number,
    holder: form.card_holder_name,
    expiry: form.expiry_date?.replace(/^(\d\d)(\d\d)$/, '$2/20$1'),
    isDebit: false,
    plan: form.merchant_extra4,
    isSaved: isWanted(form.merchant_extra, 'saveForFeature'),
    isDefault: isWanted(form.merchant_extra3, 'defaultCard'),
  }),
  india: (form: Form) => ({
    reference: form.merchant_param2,
    isSigned: form.sha_sign === sign(form.merchant_param2) && !!recordIn(form.merchant_param1)?.cvvNumber,
    returnUrl: form.accept_url,
    number: form.customer_card_no,
    holder: form.customer_name_on_card,
    expiry: form.customer_card_expiry,
    isDebit: form.customer_card_type === 'DBCRD',
    plan: form.merchant_param4,
    isSaved: isWanted(form.merchant_param1, 'saveForFeature'),
    isDefault: isWanted(form.merchant_param3, 'defaultCard'),
  }),
};

/** The two gateways. They keep a card's number to themselves: the backend gets its first six and last four digits. */
export const open: Service = (app, state) => {
  function register(
    { call, cart, acceptUrl }: Registration,
    posted: ReturnType<typeof readers.india>,
  ): object {
    const { number = '', holder, expiry = '', isDebit } = posted;
    if (!posted.isSigned || posted.returnUrl !== acceptUrl) return failure();
    if (!/^\d{15,16}$/.test(number) || !addsUp(number) || !holder || !/^(0[1-9]|1[0-2])\/\d{4}$/.test(expiry))
      return failure('invalid.payment.info');

    const user = cart ?? { owner: call.user, country: call.storefront.country, guid: '' };
    const [bin, lastDigits] = [Number(number.slice(0, 6)), number.slice(-4)];
    const isSame = (it: SavedCard) => it.bin === bin && it.lastDigits === lastDigits;
    const boxes = state.part(cardBoxes);
    const own = boxes(user.owner === anonymous ? user.guid : user.owner);
    // One that was saved before stays saved.
    const box = posted.isSaved || own.some(isSame) ? own : boxes(user.guid);
    const at = box.findIndex(isSame);
    const [known] = at < 0 ? [] : box.splice(at, 1);
    const isDefault = (posted.isSaved && posted.isDefault) || !!known?.isDefault;
    const expires = [expiry.slice(0, 2), expiry.slice(3)] as const;
    const id = known?.id ?? newKey();
    const card = { id, type: brandOf(number), bin, lastDigits, expires, holder, isDebit, isDefault };
    if (isDefault) for (const other of box) other.isDefault = false;
    box.push(card);
    if (!cart) return { id };

    const plan = recordIn(posted.plan);
    const cardMode = isDebit ? 'DEBIT_CARD' : 'CREDIT_CARD';
    const { mode } = Object.assign(paymentOf(cart), { mode: plan ? 'EMI' : cardMode, cardId: id, bin, plan });
    const paymentInfo = cardAnswer(card, cart, call.language, state);
    return { id, cart: { code: cart.code, paymentMode: { code: mode }, paymentInfo } };
  }

  for (const [name, read] of Object.entries(readers))
    app.post<{ Body: Form }>(`/gateway/cards/${name}`, async ({ body }, reply) => {
      const posted = read(body ?? {});
      const registration = registrationOf(state, posted.reference);
      registration.result ??= register(registration, posted);
      return reply.redirect(`${registration.acceptUrl}?reference=${posted.reference}`, 303);
    });
};
