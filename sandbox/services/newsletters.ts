import { brands } from '../../src/config/brands';
import type { Call } from '../commerce';
import { customerOf, shopper } from '../customers';
import { conceptAnswer } from '../data/concepts';
import { perCustomer } from '../perCustomer';
import { invalid } from '../refusal';
import type { Service } from '../service';
import { originOf } from '../storefront';

interface Update {
  readonly communications?: readonly { isSelected?: boolean; subscriptionColumnName?: string }[];
}

/** The columns of the brands whose newsletters a customer gets. */
const newsletters = () =>
  perCustomer((customer) => new Set(customer === shopper.email ? ['orvellaSubscription'] : []));

const brandsIn = (country: string): string[] =>
  country === 'in'
    ? ['orvella']
    : Object.keys(brands).filter((brand) => brands[brand].served.some((served) => served === country));

export const commerce: Service = (app, state) => {
  const path = '/v2/:site/:language/customer/communication';
  const chosenBy = (call: Call) => state.part(newsletters)(customerOf(call, state).uid);

  app.get(path, async (request) => {
    const { call } = request;
    const chosen = chosenBy(call);
    return {
      subscriptionData: {
        language: call.language,
        tvgConceptSubscriptionData: brandsIn(call.storefront.country)
          .map((brand) => conceptAnswer(brand, call.language, originOf(request)))
          .map((brand) => ({ isSelected: chosen.has(brand.subscriptionColumnName), tvgConceptData: brand })),
      },
    };
  });

  app.post<{ Body: Update }>(`${path}/updateSubscriptions`, async ({ call, body }) => {
    const chosen = chosenBy(call);
    if (!Array.isArray(body?.communications)) throw invalid('communications', 'No choices', 'missing');
    for (const { isSelected, subscriptionColumnName } of body.communications) {
      if (isSelected) chosen.add(subscriptionColumnName);
      else chosen.delete(subscriptionColumnName);
    }
    return { subscriptionResult: true };
  });
};
