import { CommonService } from '#/api/CommonService';
import { ConfigHelper } from '#/config/ConfigHelper';
import { UserActions } from '../user/UserActions';
import { every, shopperRequest, watcher } from '../workflow';
import { ReferralActions as A } from './ReferralActions';
import { ReferralRepository } from './ReferralRepository';

export const watchGetReferralData = watcher(
  every(
    A.fetchReferralDiscount,
    shopperRequest(
      async () =>
        ReferralRepository.getReferralDiscount({
          pathParams: await CommonService.getBasePathParams(),
          params: { appId: ConfigHelper.getAppId() },
        }),
      (offer) => [
        A.fetchReferralDiscountSuccess(offer),
        ...(offer.referralEnabled ? [UserActions.fetchUserReferral({ pageId: 0 })] : []),
      ],
      ({ message }) => [A.fetchReferralDiscountFailure(message)],
    ),
  ),
);
