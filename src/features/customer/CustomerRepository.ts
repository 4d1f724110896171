import { endpoint, listOf, modelOf, record } from '#/api/endpoint';
import { HybrisApiNames } from '#/http/HybrisApiNames';
import { ofCart } from '../cart/ofCart';
import { Subscription } from '../subscription/models/Subscription';
import { CustomerReview } from './models/CustomerReview';
import { Feedback } from './models/Feedback';

const names = HybrisApiNames.customer;
const site = '/v2/{siteId}/{language}';
const customer = `${site}/customer` as const;

const reviews = listOf(CustomerReview, 'reviews');

const cardForAccount = endpoint(
  'POST json',
  `${customer}/getPaymentIdForCustomer`,
  names.getPaymentIdForCustomer,
  record,
);
const cardForCart = ofCart(
  endpoint(
    'POST json',
    `${site}/users/{userId}/carts/{cart}/getPaymentSubscriptionData`,
    names.getPaymentIdForCustomer,
    record,
  ),
);

/** The customer's endpoints beside the user record. */
export const CustomerRepository = {
  getReviews: endpoint('GET', `${customer}/current/reviews`, names.getReviews, reviews),
  /** Gives the reviews that are left. */
  deleteReview: endpoint('DELETE', `${customer}/current/reviews/remove/`, names.deleteReview, reviews),

  getFeedback: endpoint('GET', `${site}/help/feedback`, names.getFeedback, modelOf(Feedback)),
  addFeedback: endpoint('POST json', `${site}/help/feedback`, names.addFeedback, record),

  /** The fields with which the payment gateway registers a card. */
  getPaymentIdForCustomer: ({
    isFromCheckout,
    ...request
  }: Parameters<typeof cardForCart>[0] & { readonly isFromCheckout?: boolean }) =>
    (isFromCheckout ? cardForCart : cardForAccount)({ ...request, data: {} }),

  getSubscriptions: endpoint('GET', `${customer}/communication`, names.getSubscriptions, (answer) =>
    modelOf(Subscription)(record(answer).subscriptionData),
  ),
  updateSubscriptions: endpoint(
    'POST json',
    `${customer}/communication/updateSubscriptions`,
    names.updateSubscriptions,
    record,
  ),
};
