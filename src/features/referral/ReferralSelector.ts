/*
 * Reads the discount, its loading flag and its error from the referral slice. Only the discount
 * goes through `selectModel`, because the state holds a plain record, without the model's getters.
 */
import { selectModel } from '../modelSelector';
import { ReferralDiscount } from './models/ReferralDiscount';
import type { ReferralState } from './ReferralState';

interface WithReferral {
  readonly referral: ReferralState;
}

/** Reads the `referral` slice. Screens take the model through `useModel`. */
export const ReferralSelector = {
  getReferralDiscount: selectModel(
    ReferralDiscount,
    ({ referral }: WithReferral) => referral.referralDiscount,
  ),
  getReferralDiscountLoading: ({ referral }: WithReferral) => referral.loaders.referralDiscount,
  getReferralDiscountError: ({ referral }: WithReferral) => referral.error.referralDiscount,
};
