/*
 * Runs referral actions through the reducer and reads the result back through the selector, so
 * both are checked against the same state shape.
 */
import { CommonActions } from '#/events/CommonActions';
import { ReferralDiscount } from './models/ReferralDiscount';
import { ReferralActions as A } from './ReferralActions';
import { referralReducer } from './ReferralReducer';
import { ReferralSelector } from './ReferralSelector';
import { initialReferralState as initial } from './ReferralState';

test('an offer outlives a failure, but not a sign-out', () => {
  const offer = A.fetchReferralDiscountSuccess(new ReferralDiscount({ referralEnabled: true }));
  // The offer comes first, then a second fetch that fails: the last state must still hold the
  // offer beside the new error, with the loader back to false.
  const referral = [offer, A.fetchReferralDiscount(), A.fetchReferralDiscountFailure('no')].reduce(
    referralReducer,
    initial,
  );
  expect(ReferralSelector.getReferralDiscount({ referral })).toMatchObject({
    referralEnabled: true,
    getDiscountPercentage: '10%',
  });
  expect(referral).toMatchObject({ loaders: initial.loaders, error: { referralDiscount: 'no' } });
  expect(referralReducer(referral, CommonActions.resetUserState())).toEqual(initial);
});
