import type { FastifyInstance, FastifyRequest } from 'fastify';
import { invalid, missingField, notFound, Refusal } from './refusal';
import { applications } from './settings';
import type { SandboxState } from './state';
import { type Language, type Storefront, storefrontOfSite } from './storefront';
import { anonymous, serverOf, tokenBook } from './tokens';

export const commerceBase = '/torvaneshopscommercews';
const egypt = `${commerceBase}/eg/`;

/** Egypt has a base address of its own; behind it lie the same services. */
export const rewriteCommerceUrl = (url = '/') =>
  url.startsWith(egypt) ? `${commerceBase}/${url.slice(egypt.length)}` : url;

/** What the checks found out about a call to the commerce backend. */
export interface Call {
  readonly storefront: Storefront;
  readonly language: Language;
  /** The customer's id (the e-mail address) or "anonymous". */
  readonly user: string;
  /** The fields of the query and of the body. */
  readonly input: Readonly<Record<string, string | undefined>>;
}

declare module 'fastify' {
  interface FastifyRequest {
    call: Call;
  }
  interface FastifyContextConfig {
    /** Answers without an access token; the service checks the rest itself. */
    withoutToken?: boolean;
    /** Answers while the caller has no access token yet; a wrong one is refused all the same. */
    beforeToken?: boolean;
  }
}

const uuid = /^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/i;
const headerRules: Readonly<Record<string, RegExp>> = {
  'x-request-id': uuid,
  'content-type': /^application\/(json|x-www-form-urlencoded)/,
  tvg_oattr_code: /./,
  tvg_oattr_type: /^rn-[ai]$/,
};

function checkHeaders({ headers }: FastifyRequest): void {
  for (const [name, rule] of Object.entries(headerRules)) {
    const value = headers[name];
    if (value === undefined) throw invalid(name, `The header ${name} is missing`, 'missing');
    if (!rule.test(String(value))) throw invalid(name, `The header ${name} is wrong`);
  }
}

export function inputOf({ query, body }: FastifyRequest): Call['input'] {
  const fields = typeof body === 'object' && !Array.isArray(body) ? body : undefined;
  return { ...(query as object), ...fields };
}

export function checkApplication(appId: string | undefined): void {
  if (!appId) throw missingField('appId');
  if (!applications.some((known) => known.appId === appId)) throw invalid('appId', 'Unknown application');
}

/** Adds the commerce backend's checks to all routes of this scope. */
export function guardCommerce(app: FastifyInstance, state: SandboxState): void {
  app.decorateRequest('call');
  app.addHook('preHandler', async (request) => {
    if (request.routeOptions.config.withoutToken) return;
    checkHeaders(request);
    const { site = '', language, user: owner = anonymous } = request.params as Record<string, string>;
    const storefront = storefrontOfSite(site);
    if ((storefront.country === 'eg') !== request.originalUrl.startsWith(egypt))
      throw new Refusal(400, 'InvalidResourceError', `Base site ${site} isn't served here`, {
        subject: site,
      });
    if (language !== 'en' && language !== 'ar') throw invalid('language', `Unknown language "${language}"`);
    const input = inputOf(request);
    checkApplication(input.appId);
    const { access_token: token } = request.headers;
    const isEarly = request.routeOptions.config.beforeToken && !token;
    const user = isEarly ? anonymous : state.part(tokenBook).ownerOf(token, serverOf(storefront.country));
    if (owner !== anonymous && owner.toLowerCase() !== user)
      throw new Refusal(403, 'ForbiddenError', 'Access is denied');
    request.call = { storefront, language, user, input };
  });

  app.route({
    method: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'],
    url: '/*',
    config: { withoutToken: true },
    handler: (request) => {
      throw notFound(`There is no ${request.method} ${request.originalUrl.split('?')[0]}`);
    },
  });
}
