import { CommonActionTypes } from '#/events/CommonActions';
import { Profile } from '#/models/Profile';
import type { ProfileOverview } from '#/models/ProfileOverview';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { slice } from '../slice';
import { UserActions as A } from './UserActions';
import { UserActionTypes } from './UserActionTypes';
import { initialUserState, type UserState } from './UserState';

const { starts, ends, clears, keeps, stores, empties, resets, on, operation, reducer } =
  slice(initialUserState);

/** An overview that arrives after a reset has no profile to belong to and is dropped. */
function mergeOverview(state: UserState, overview: ProfileOverview | undefined): UserState {
  if (!overview || !state.profile) return state;
  const profile = ObjectMapper.deserialize(Profile, state.profile);
  profile.overview = overview;
  return { ...state, profile: ObjectMapper.serialize(profile) };
}

export const userReducer = reducer([
  // Sign-in and profile keep their last error until they succeed.
  on([UserActionTypes.AUTH.LOGIN_USER, A.loginGuest, A.refreshTokens], starts('login')),
  on(
    [A.loginUserSuccess, A.loginGuestSuccess, A.refreshTokensSuccess],
    ends('login'),
    clears('login'),
    stores('token'),
  ),
  on([A.loginUserFailure, A.loginGuestFailure, A.refreshTokensFailure], ends('login'), keeps('login')),

  on(A.fetchUserProfile, starts('profile')),
  on(A.fetchUserProfileSuccess, ends('profile'), clears('profile'), stores('profile')),
  on(A.updateUserProfileOverview, ends('profile'), clears('profile'), mergeOverview),
  on(A.fetchUserProfileFailure, ends('profile'), keeps('profile')),

  operation(
    'referral',
    A.fetchUserReferral,
    A.fetchUserReferralSuccess,
    A.fetchUserReferralFailure,
    stores('referral'),
  ),
  operation('wallet', A.fetchWallet, A.fetchWalletSuccess, A.fetchWalletFailure, stores('wallet')),
  operation(
    'transactionHistory',
    A.fetchWalletTransactions,
    A.fetchWalletTransactionsSuccess,
    A.fetchWalletTransactionsFailure,
    stores('transactionHistory'),
  ),
  on(A.fetchWalletTransactions, empties('transactionHistory')),

  operation('payments', A.fetchUserPayment, A.fetchUserPaymentSuccess, A.fetchUserPaymentFailure),
  operation(
    'setDefaultPaymentCard',
    A.updatePaymentCardStatus,
    A.updatePaymentCardStatusSuccess,
    A.updatePaymentCardStatusFailure,
  ),
  on(
    [A.fetchUserPaymentSuccess, A.updatePaymentCardStatusSuccess],
    ends('payments'),
    ends('setDefaultPaymentCard'),
    stores('payments'),
  ),
  operation('deletePaymentCard', A.deletePaymentCard, A.deletePaymentCardSuccess, A.deletePaymentCardFailure),

  operation(
    'addresses',
    A.fetchUserAddresses,
    A.fetchUserAddressesSuccess,
    A.fetchUserAddressesFailure,
    stores('addresses'),
  ),
  operation('addAddress', A.addUserAddress, A.addUserAddressSuccess, A.addUserAddressFailure),
  operation('setDefaultAddress', A.setDefaultAddress, A.setDefaultAddressSuccess, A.setDefaultAddressFailure),
  on(A.setDefaultAddressSuccess, clears('setDefaultAddress')),
  operation('deleteAddress', A.deleteAddress, A.deleteAddressSuccess, A.deleteAddressFailure),
  operation('updateAddress', A.updateAddress, A.updateAddressSuccess, A.updateAddressFailure),
  operation(
    'billingAddresses',
    A.getBillingAddresses,
    A.getBillingAddressesSuccess,
    A.getBillingAddressesFailure,
    stores('billingAddresses'),
  ),

  on(A.addNewBillingAddress, (state, address) => ({
    ...state,
    newBillingAddresses: [address, ...state.newBillingAddresses],
  })),
  on(A.removeNewBillingAddress, empties('newBillingAddresses')),
  on(A.fetchBuyAgainProductsDone, stores('buyAgainProducts')),
  on(CommonActionTypes.RESET_USER_STATE, resets),
]);
