import type { FastifyReply, FastifyRequest } from 'fastify';
import { escaped } from '../escaped';
import { originOf } from '../storefront';

function elements(name: string, value: unknown): string {
  if (value === undefined || value === null) return '';
  if (Array.isArray(value)) return value.map((item) => elements(name, item)).join('');
  const inside =
    typeof value === 'object'
      ? Object.entries(value)
          .map(([key, item]) => elements(key, item))
          .join('')
      : escaped(value);
  return `<${name}>${inside}</${name}>`;
}

/** The backend's pages on which a gateway ends are XML. */
export const sendResult = (reply: FastifyReply, result: object) =>
  reply
    .type('application/xml; charset=utf-8')
    .send(`<?xml version="1.0" encoding="UTF-8"?>${elements('tVGCheckout', result)}`);

export const resultRoute = (name: string) => `/v2/:site/:language/payments/${name}`;

/** The same address for the storefront and language of a call. */
export function resultUrl(request: FastifyRequest, name: string): string {
  const [base] = request.originalUrl.split('/v2/');
  const { storefront, language } = request.call;
  return `${originOf(request)}${base}/v2/${storefront.site}/${language}/payments/${name}`;
}
