import type { FastifyRequest } from 'fastify';
import { examplesOf } from '../catalogue/examplesOf';
import { findProduct } from '../catalogue/findProduct';
import { pictureUrl } from '../catalogue/pictureUrl';
import { customerOf } from '../customers';
import { fateOf, lastStep } from '../orders/Fate';
import { orderBook } from '../orders/orderBook';
import { perCustomer } from '../perCustomer';
import { invalid } from '../refusal';
import type { Service } from '../service';
import { originOf } from '../storefront';
import { daysAgo } from '../time';

/** Codes of the products that a customer bought, newest first. */
export const purchases = () => perCustomer((customer, site) => examplesOf('purchases', customer, site, 8));

/** Codes of the products that a customer has rated. */
export const ratedProducts = () => perCustomer(() => new Set<string>());

interface Rating {
  readonly productCode?: string;
  readonly review?: { readonly rating?: string };
}

export const commerce: Service = (app, state) => {
  const path = '/v3/:site/:language/users/:user';
  app.get(`${path}/products/buyAgain`, async ({ call }) => ({
    productDataList: state.part(purchases)(customerOf(call, state).uid, call.storefront.site),
  }));

  /** The last order that has arrived: one of this run, or else the example. */
  function lastArrived({ call }: FastifyRequest) {
    const { uid } = customerOf(call, state);
    const { site } = call.storefront;
    const order = state
      .part(orderBook)
      .all.filter(
        (it) => it.cart.owner === uid && it.storefront.site === site && fateOf(it, state).step === lastStep,
      )
      .at(-1);
    if (order)
      return { codes: order.cart.lines.map(({ code }) => code), ordered: order.placed.toISOString() };
    const day = daysAgo(9).toISOString().slice(0, 10);
    return { codes: state.part(purchases)(uid, site).slice(0, 2), ordered: `${day}T09:30:00Z` };
  }

  /** Those of the products that still want a rating. */
  const unrated = (request: FastifyRequest, codes: readonly string[]) => {
    const { storefront, language } = request.call;
    const { uid } = customerOf(request.call, state);
    const rated = state.part(ratedProducts)(uid, storefront.site);
    return codes
      .filter((code) => !rated.has(code))
      .map((code) => {
        const found = findProduct(storefront.country, code);
        return {
          productCode: code,
          productName: found.product.name[language],
          pictureUrl: pictureUrl(originOf(request), found, '345x345'),
          thumbnailUrl: pictureUrl(originOf(request), found, '50x50'),
          rating: 0,
        };
      });
  };
  app.get(`${path}/previous/order`, async (request) => {
    const { codes, ordered } = lastArrived(request);
    const productToReview = unrated(request, codes);
    return productToReview.length > 0
      ? { productToReview, orderCreationDate: ordered, orderModificationDate: ordered }
      : {};
  });
  app.post(`${path}/postProductReviews`, async ({ call, body }) => {
    const { productToReview = [] } = (body ?? {}) as { productToReview?: Rating[] };
    const rated = state.part(ratedProducts)(customerOf(call, state).uid, call.storefront.site);
    for (const { productCode, review } of productToReview) {
      if (!productCode || !/^[1-5]$/.test(review?.rating ?? ''))
        throw invalid('rating', 'Please choose one to five stars');
      rated.add(productCode);
    }
    return {};
  });
};
