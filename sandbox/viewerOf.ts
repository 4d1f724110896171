import type { FastifyRequest } from 'fastify';
import type { Viewer } from './catalogue/productAnswer';
import { originOf } from './storefront';

/** Whom a call to the commerce backend is answered for. */
export const viewerOf = (request: FastifyRequest): Viewer => ({
  storefront: request.call.storefront,
  language: request.call.language,
  origin: originOf(request),
});
