import { CommonService } from '#/api/CommonService';
import { ConfigHelper } from '#/config/ConfigHelper';
import { CustomerRepository } from './CustomerRepository';

const call = async (params: object = {}) => ({
  pathParams: await CommonService.getBasePathParams(),
  params: { appId: ConfigHelper.getAppId(), ...params },
});

/** The customer's own reviews, and messages to the shop. Every failure is the caller's. */
export const CustomerService = {
  fetchReviews: async () => CustomerRepository.getReviews(await call({ fields: 'FULL' })),
  /** Gives the reviews that are left. */
  deleteReviews: async (reviewId: string) =>
    CustomerRepository.deleteReview(await call({ fields: 'FULL', reviewId, returnListFlag: true })),

  getFeedback: async () => CustomerRepository.getFeedback(await call()),
  addFeedback: async ({ data }: { readonly data: Readonly<Record<string, string>> }) =>
    CustomerRepository.addFeedback({ ...(await call({ fields: 'DEFAULT' })), data }),
};
