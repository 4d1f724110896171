/*
 * Creates the actions of one discount fetch: a request without arguments, a success that carries
 * the model, and a failure that carries an error.
 */
import { bare, withError, withModel } from '../actionCreators';
import type { ReferralDiscount } from './models/ReferralDiscount';
import { ReferralActionTypes as Types } from './ReferralActionTypes';

export const ReferralActions = {
  fetchReferralDiscount: bare(Types.FETCH_REFERRAL_DISCOUNT),
  fetchReferralDiscountSuccess: withModel<ReferralDiscount>(Types.FETCH_REFERRAL_DISCOUNT_SUCCESS),
  fetchReferralDiscountFailure: withError(Types.FETCH_REFERRAL_DISCOUNT_FAILURE),
};
