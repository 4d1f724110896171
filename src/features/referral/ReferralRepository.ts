/*
 * Describes the GET request for the referral discount and has its answer read as a
 * `ReferralDiscount`.
 */
import { endpoint, modelOf } from '#/api/endpoint';
import { HybrisApiNames } from '#/http/HybrisApiNames';
import { ReferralDiscount } from './models/ReferralDiscount';

export const ReferralRepository = {
  getReferralDiscount: endpoint(
    'GET',
    '/v2/{siteId}/{language}/referral/getReferralDiscount',
    HybrisApiNames.referral.getReferralDiscount,
    modelOf(ReferralDiscount),
  ),
};
