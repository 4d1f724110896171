import type { FastifyRequest } from 'fastify';
import type { Call } from '../commerce';
import { customers } from '../customers';
import { findOtherOwner, mobiles } from '../mobiles';
import { orderBook } from '../orders/orderBook';
import { invalid, Refusal, unknownClient } from '../refusal';
import type { Service } from '../service';
import { applications } from '../settings';
import { serverOf, tokenBook } from '../tokens';
import { birthdayOf, checkPassword } from './profile';

const email = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

const checkClient = (id: string | undefined) => {
  if (!applications.some(({ clientId }) => clientId === id)) throw unknownClient();
};

/** The e-mail address inside a token of the sign-in partner: its unsigned claims, or a text that ends in one. */
function emailIn(token: unknown): string | undefined {
  const text = typeof token === 'string' ? token : '';
  const plain = text.split(':').at(-1) ?? '';
  if (email.test(plain)) return plain;
  try {
    const claims = JSON.parse(Buffer.from(text.split('.')[1] ?? '', 'base64url').toString('utf8'));
    return email.test(claims.email) ? claims.email : undefined;
  } catch {
    return undefined;
  }
}

export const commerce: Service = (app, state) => {
  const tokensFor = (uid: string, { storefront }: Call) => {
    const {
      access_token: accessToken,
      refresh_token: refreshToken,
      expires_in: expiresIn,
    } = state.part(tokenBook).issue(uid, serverOf(storefront.country)) as {
      access_token: string;
      refresh_token?: string;
      expires_in: number;
    };
    return { accessToken, refreshToken, expiresIn };
  };
  const partnerSignIn = (call: Call, address: string, names: { firstName?: string; lastName?: string }) => {
    const book = state.part(customers);
    const customer =
      book.find(address) ?? book.add({ email: address, password: crypto.randomUUID(), ...names });
    return tokensFor(customer.uid, call);
  };

  app.post('/v2/:site/:language/users', async ({ call }, reply) => {
    const { login = '', firstName = '', lastName = '', mobileNumber = '', clientId, password } = call.input;
    checkClient(clientId);
    if (!email.test(login)) throw invalid('login', 'Please enter a valid e-mail address');
    if (!firstName.trim()) throw invalid('firstName', 'Please enter a name');
    const book = state.part(customers);
    const { country } = call.storefront;
    const isUsed = mobileNumber !== '' && findOtherOwner(state, mobileNumber, country) !== undefined;
    if (isUsed && call.input.allowExistingMobileNumber !== 'true')
      throw invalid('mobileNumber', 'mobile.number.already.used.message');
    const customer = book.add({
      email: login,
      password: checkPassword(password, 'password'),
      firstName,
      lastName,
      ...birthdayOf(call.input),
    });
    if (!isUsed) state.part(mobiles)(customer.uid, country).number = mobileNumber;
    if (call.input.orderCode) state.part(orderBook).handTo(customer.uid, call.input.orderCode);
    return reply.code(201).send(tokensFor(customer.uid, call));
  });

  app.post('/v2/:site/:language/customer/loginFacebook', async ({ call }) => {
    checkClient(call.input.client_id);
    const address = emailIn(call.input.facebook_token);
    if (!address) throw new Refusal(400, 'FacebookOAuthError', 'The sign-in with Facebook failed');
    return partnerSignIn(call, address, {});
  });

  app.post('/v2/:site/:language/customer/login/apple', async ({ call, headers }: FastifyRequest) => {
    checkClient(call.input.client_id);
    const address = emailIn(headers.identity_token);
    if (!address || !headers.authorization_code)
      throw new Refusal(400, 'AppleOAuthError', 'apple.unable.to.signin');
    const { firstName = '', fullName = '' } = call.input;
    return partnerSignIn(call, address, { firstName, lastName: fullName.replace(firstName, '').trim() });
  });
};
