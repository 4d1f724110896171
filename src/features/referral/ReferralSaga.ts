/*
 * Turns a discount request into a repository call and its outcome into actions. A failure passes
 * on only its message. The user's own referrals are requested, from page 0, only when the offer is
 * enabled.
 */
import { siteCall } from '#/api/commerceCall';
import { UserActions } from '../user/UserActions';
import { every, shopperRequest, watcher } from '../workflow';
import { ReferralActions as A } from './ReferralActions';
import { ReferralRepository } from './ReferralRepository';

export const watchGetReferralData = watcher(
  every(
    A.fetchReferralDiscount,
    shopperRequest(
      async () => ReferralRepository.getReferralDiscount(await siteCall()),
      (offer) => [
        A.fetchReferralDiscountSuccess(offer),
        ...(offer.referralEnabled ? [UserActions.fetchUserReferral({ pageId: 0 })] : []),
      ],
      ({ message }) => [A.fetchReferralDiscountFailure(message)],
    ),
  ),
);
