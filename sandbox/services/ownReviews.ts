import type { FastifyRequest } from 'fastify';
import { examplesOf } from '../catalogue/examplesOf';
import { findProduct } from '../catalogue/findProduct';
import { railAnswer } from '../catalogue/productAnswer';
import { reviewBook } from '../catalogue/reviewBook';
import { customerOf } from '../customers';
import { textOf } from '../data/countries';
import { perCustomer } from '../perCustomer';
import { notFound } from '../refusal';
import type { Service } from '../service';
import type { Language } from '../storefront';
import { daysAgo } from '../time';
import { viewerOf } from '../viewerOf';

const statusNames = {
  PENDING: textOf('Being reviewed|قيد المراجعة'),
  APPROVED: textOf('Published|منشورة'),
  REJECTED: textOf('Not published|غير منشورة'),
};

interface OwnReview {
  readonly id: string;
  readonly productCode: string;
  readonly approvalStatus: keyof typeof statusNames;
  readonly rating: number;
  readonly date: string;
  /** What the examples say, they say in both languages. */
  readonly headline: string | Record<Language, string>;
  readonly comment: string | Record<Language, string>;
}

const examples = [
  [
    'PENDING',
    4,
    'Just as pictured|كما في الصورة تمامًا',
    'It came quickly and was well packed.|وصل بسرعة وكان مغلفًا بعناية.',
  ],
  [
    'APPROVED',
    5,
    'Worth every penny|يستحق ثمنه',
    'I have had it for months and it still looks new.|لديّ منذ أشهر وما زال يبدو جديدًا.',
  ],
  ['REJECTED', 2, 'The courier was late|تأخر المندوب', 'I waited all afternoon.|انتظرت طوال فترة الظهيرة.'],
] as const;

/** By customer and shop, newest first. */
export const ownReviews = () =>
  perCustomer((customer, site) =>
    examplesOf('reviews', customer, site, examples.length).map((productCode, place): OwnReview => {
      const [approvalStatus, rating, headline, comment] = examples[place];
      const date = daysAgo(2 + place * 40).toISOString();
      return {
        id: `own-${place + 1}`,
        productCode,
        approvalStatus,
        rating,
        date,
        headline: textOf(headline),
        comment: textOf(comment),
      };
    }),
  );

export const commerce: Service = (app, state) => {
  const path = '/v2/:site/:language/customer/current/reviews';
  const reviewsOfCaller = ({ call }: FastifyRequest) =>
    state.part(ownReviews)(customerOf(call, state).uid, call.storefront.site);

  function answer(request: FastifyRequest) {
    const { language, storefront } = request.call;
    const said = (text: OwnReview['comment']) => (typeof text === 'string' ? text : text[language]);
    return {
      reviews: reviewsOfCaller(request).map(({ productCode, ...review }) => ({
        ...review,
        headline: said(review.headline),
        comment: said(review.comment),
        approvalStatusName: statusNames[review.approvalStatus][language],
        productData: railAnswer(findProduct(storefront.country, productCode), viewerOf(request)),
      })),
    };
  }

  app.get(path, async (request) => answer(request));

  app.delete(`${path}/remove/`, async (request) => {
    const { reviewId = '', returnListFlag } = request.call.input;
    const reviews = reviewsOfCaller(request);
    const place = reviews.findIndex(({ id }) => id === reviewId);
    if (place < 0) throw notFound('There is no such review', reviewId);
    reviews.splice(place, 1);
    state.part(reviewBook).remove(reviewId);
    return returnListFlag === 'true' ? answer(request) : {};
  });
};
