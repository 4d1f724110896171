import type { FastifyRequest } from 'fastify';
import { findProduct } from '../catalogue/findProduct';
import { productAnswer, type Viewer, variantAnswer } from '../catalogue/productAnswer';
import type { Service } from '../service';
import { originOf } from '../storefront';

export const viewerOf = (request: FastifyRequest): Viewer => ({
  storefront: request.call.storefront,
  language: request.call.language,
  origin: originOf(request),
});

export const commerce: Service = (app) => {
  type Route = { Params: { code: string } };
  const path = '/v2/:site/:language/products/:code';
  const find = (request: FastifyRequest<Route>) =>
    findProduct(request.call.storefront.country, request.params.code);

  app.get<Route>(path, async (request) => productAnswer(find(request), viewerOf(request)));
  app.get<Route>(`${path}/variantDetail`, async (request) => variantAnswer(find(request), viewerOf(request)));
};
