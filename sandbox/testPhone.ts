import { randomUUID } from 'node:crypto';
import type { FastifyInstance, InjectOptions } from 'fastify';
import { commerceBase } from './commerce';
import { shopper } from './customers';
import { createSandbox } from './server';
import { applications } from './settings';
import { type Server, serverOf } from './tokens';

type Fields = Record<string, string>;
const [, { appId, clientId, clientSecret }] = applications;

/** A phone for the sandbox's own tests: it sends what the app sends, without the app's code. */
export class TestPhone {
  readonly sandbox: FastifyInstance = createSandbox({ settings: {}, webRoot: 'public' });
  token = '';
  refreshToken = '';
  private signedIn?: { readonly fields: Fields; readonly server: Server };

  async send(options: InjectOptions) {
    const answer = await this.sandbox.inject(options);
    return {
      status: answer.statusCode,
      headers: answer.headers,
      body: answer.json(),
      error: answer.json().errors?.[0],
    };
  }

  /** A call to the commerce backend; fields go into the query, or into a form body when there is one to send. */
  async commerce(
    method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE',
    path: string,
    fields: Fields = {},
    json?: object,
  ) {
    await this.followTo(path);
    const form = method !== 'GET' && method !== 'DELETE' && !json;
    return this.send({
      method,
      url: commerceBase + path,
      query: form ? {} : { appId, ...fields },
      payload: form ? new URLSearchParams({ appId, ...fields }).toString() : json,
      headers: {
        'x-request-id': randomUUID(),
        'content-type': form ? 'application/x-www-form-urlencoded; charset=UTF-8' : 'application/json',
        access_token: this.token,
        tvg_oattr_code: '715#04',
        tvg_oattr_type: 'rn-a',
      },
    });
  }

  /** A storefront on another server needs that server's tokens. */
  private async followTo(path: string): Promise<void> {
    const country = /^\/v\d\/\w+(\w\w)\//.exec(path)?.[1];
    if (country && this.signedIn && this.signedIn.server !== serverOf(country))
      await this.authenticate(this.signedIn.fields, serverOf(country));
  }

  /** Asks for tokens and keeps what comes back. */
  async authenticate(fields: Fields, server: Server = 'ae') {
    const answer = await this.commerce('POST', `/${server}/oauth/token`, {
      client_id: clientId,
      client_secret: clientSecret,
      ...fields,
    });
    if (answer.status === 200 && !fields.refresh_token) this.signedIn = { fields, server };
    this.token = answer.body.access_token ?? this.token;
    this.refreshToken = answer.body.refresh_token ?? this.refreshToken;
    return answer;
  }

  signIn(email: string = shopper.email, password: string = shopper.password) {
    return this.authenticate({ grant_type: 'password', username: email, password });
  }

  control(method: 'GET' | 'POST' | 'PATCH' | 'DELETE', path: string, payload?: object) {
    return this.send({ method, url: `/sandbox/control${path}`, payload });
  }
}
