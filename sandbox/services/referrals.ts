import { friendsDiscount } from '../cart/offers';
import { customers, shopper } from '../customers';
import { concepts } from '../data/concepts';
import { localAmount, price } from '../price';
import type { Service } from '../service';
import { originOf } from '../storefront';
import { daysAgo } from '../time';

const pageSize = 10;
const friends = 13;

export const commerce: Service = (app, state) => {
  app.get('/v2/:site/:language/referral/getReferralDiscount', async ({ call }) => ({
    concept: call.storefront.concept,
    discount: friendsDiscount,
    referralEnabled: true,
  }));

  app.get('/v2/:site/:language/users/:user/getReferralTransactionDetails', async (request) => {
    const { storefront, language, input } = request.call;
    // A guest is answered too, without a link.
    const customer = state.part(customers).find(request.call.user);
    const count = customer?.uid === shopper.email ? friends : 0;
    const page = Number(input.pageId ?? 0);
    const reward = localAmount(storefront.country, 25);
    const entries = Array.from({ length: count }, (_, index) => ({
      orderDate: daysAgo(index * 9 + 2).toLocaleDateString('en-GB'),
      concept: concepts[storefront.concept].name[language],
      incentiveStatus: index < 2 ? 'referral.status.pending' : 'referral.status.completed',
      incentiveAmount: price(storefront.country, reward),
    }));
    return {
      pagination: {
        currentPage: page,
        pageSize,
        totalPages: Math.ceil(count / pageSize),
        totalResults: count,
      },
      referralLink: customer
        ? `${originOf(request)}/${storefront.country}/${language}/register?referrer=${customer.key}`
        : '',
      totalIncentiveAmount: price(storefront.country, reward * Math.max(0, count - 2)),
      // The list is not cut at the end of its page.
      referralTransactions: {
        referralTransactionsDetail: entries.slice(page * pageSize),
      },
    };
  });
};
