import { findProduct } from '../catalogue/findProduct';
import { reviewBook } from '../catalogue/reviewBook';
import { customerOf } from '../customers';
import { invalid, missingField } from '../refusal';
import type { Service } from '../service';
import { ownReviews } from './ownReviews';
import { ratedProducts } from './purchases';

export const commerce: Service = (app, state) => {
  const products = '/v2/:site/:language/products';

  app.post<{ Params: { code: string } }>(`${products}/:code/reviews`, async ({ call, params }, reply) => {
    const { uid } = customerOf(call, state);
    const { product } = findProduct(call.storefront.country, params.code);
    const { headline = '', comment = '', alias = '', rating = '' } = call.input;
    if (!/^[1-5](\.0)?$/.test(rating)) throw invalid('rating', 'A rating has one to five stars');
    reply.code(201);
    const review = state.part(reviewBook).add(product.code, {
      headline,
      comment,
      alias,
      rating: Number(rating),
      principal: { name: alias, uid },
    });
    const { site } = call.storefront;
    state
      .part(ownReviews)(uid, site)
      .unshift({ ...review, productCode: params.code, approvalStatus: 'PENDING' });
    state.part(ratedProducts)(uid, site).add(params.code);
    return review;
  });

  app.post(`${products}/updateReviewUsefullness`, async ({ call: { input } }) => {
    if (!input.reviewId) throw missingField('reviewId');
    if (input.useful !== 'true' && input.useful !== 'false')
      throw invalid('useful', 'A vote is true or false');
    state.part(reviewBook).vote(input.reviewId, input.useful === 'true');
    return { status: 'SUCCESS' };
  });
};
