import { customerOf } from '../customers';
import { loyaltyAccounts } from '../loyalty';
import { invalid } from '../refusal';
import type { Service } from '../service';
import { originOf } from '../storefront';

/** The customer's account in the loyalty programme. Points are spent in `cartOffers`. */
export const commerce: Service = (app, state) => {
  const account = '/:site/:language/users/:user/loyalty';

  for (const version of ['v2', 'v3'])
    app.post(`/${version}${account}`, async ({ call }) =>
      state.part(loyaltyAccounts)(customerOf(call, state).uid),
    );

  app.post<{ Body: { cardNumber?: string } }>(`/v2${account}/loyaltyPassUrl`, async (request) => {
    const record = state.part(loyaltyAccounts)(customerOf(request.call, state).uid);
    if (!('cardNumber' in record) || record.cardNumber !== request.body.cardNumber)
      throw invalid('cardNumber', 'loyalty.card.invalid');
    const { okToAccrue, okToRedeem, result, scbCard } = record;
    const loyaltyApplePassUrl = `${originOf(request)}/passes/${record.cardNumber}.pkpass`;
    return { active: true, verifiedUser: true, okToAccrue, okToRedeem, result, scbCard, loyaltyApplePassUrl };
  });
};
