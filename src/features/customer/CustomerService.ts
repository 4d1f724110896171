import { siteCall } from '#/api/commerceCall';
import { ShopperTurns } from '../ShopperTurns';
import { CustomerRepository } from './CustomerRepository';

const reviews = new ShopperTurns();

/** The customer's own reviews, and messages to the shop. Every failure is the caller's. */
export const CustomerService = {
  fetchReviews: () =>
    reviews.read(async () => CustomerRepository.getReviews(await siteCall({ fields: 'FULL' }))),
  /** Gives the reviews that are left. */
  deleteReviews: (reviewId: string) =>
    reviews.run(async () =>
      CustomerRepository.deleteReview(await siteCall({ fields: 'FULL', reviewId, returnListFlag: true })),
    ),

  getFeedback: async () => CustomerRepository.getFeedback(await siteCall()),
  addFeedback: async ({ data }: { readonly data: Readonly<Record<string, string>> }) =>
    CustomerRepository.addFeedback({ ...(await siteCall({ fields: 'DEFAULT' })), data }),
};
