/*
 * Keeps the state of the discount fetch: its three actions drive one operation under the key
 * `referralDiscount`, which also names its loader and its error. Resetting the user state brings
 * back the initial slice.
 */
import { CommonActionTypes } from '#/events/CommonActions';
import { slice } from '../slice';
import { ReferralActions as A } from './ReferralActions';
import { initialReferralState } from './ReferralState';

const { stores, resets, on, operation, reducer } = slice(initialReferralState);

export const referralReducer = reducer([
  operation(
    'referralDiscount',
    A.fetchReferralDiscount,
    A.fetchReferralDiscountSuccess,
    A.fetchReferralDiscountFailure,
    stores('referralDiscount'),
  ),
  on(CommonActionTypes.RESET_USER_STATE, resets),
]);
