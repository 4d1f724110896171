import type { UserTokenRecord } from '#/api/UserTokenRecord';
import type { Address } from '#/models/Address';
import type { PaymentCard } from '#/models/PaymentCard';
import type { Profile } from '#/models/Profile';
import type { ProfileOverview } from '#/models/ProfileOverview';
import type { ReferralTransaction } from '#/models/ReferralTransaction';
import type { Wallet } from '#/models/Wallet';
import { bare, prepared, withError, withModel, withModels, withPayload } from '../actionCreators';
import type { Callback, Outcome } from '../Outcome';
import { UserActionTypes } from './UserActionTypes';
import type { BuyAgainProduct, NewBillingAddress } from './UserState';

const { AUTH, USER, REFERRAL, WALLET, PAYMENT, ADDRESSES } = UserActionTypes;

export interface ListOutcome extends Outcome {
  readonly isEmpty: boolean;
}
export interface AddressOutcome extends Outcome {
  readonly address?: Address;
}

interface WithCallback {
  readonly callback?: Callback;
}
export interface SaveToken extends WithCallback {
  readonly token: UserTokenRecord;
  /** Called once the customer's profile is there. */
  readonly authCallback?: Callback;
  /** Called once the customer's basket is there. */
  readonly onCartCallback?: Callback;
  /** Whether the sign-in was opened from the basket. */
  readonly basketLogin?: boolean;
}
interface ListRequest {
  readonly onCallback?: Callback<ListOutcome>;
  /** Follows a change that failed: if this fails as well, the list on show stays. */
  readonly isLook?: boolean;
}
interface Deletion {
  readonly id: string;
  readonly onCallback?: Callback;
}
interface AddressForm<O extends Outcome> {
  readonly data: object;
  readonly onCallback?: Callback<O>;
}

export const UserActions = {
  loginUserSuccess: withPayload<UserTokenRecord>(AUTH.LOGIN_USER_SUCCESS),
  loginUserFailure: withError(AUTH.LOGIN_USER_FAILURE),
  logoutUser: withPayload<WithCallback>(AUTH.LOGOUT_USER),
  loginGuest: withPayload<WithCallback | undefined>(AUTH.LOGIN_GUEST),
  loginGuestSuccess: withPayload<UserTokenRecord | undefined>(AUTH.LOGIN_GUEST_SUCCESS),
  loginGuestFailure: withError(AUTH.LOGIN_GUEST_FAILURE),
  saveUserToken: withPayload<SaveToken>(AUTH.SAVE_USER_TOKEN),
  refreshTokens: withPayload<(WithCallback & { readonly initialCall?: boolean }) | undefined>(
    AUTH.REFRESH_TOKENS,
  ),
  refreshTokensSuccess: withPayload<UserTokenRecord>(AUTH.REFRESH_TOKENS_SUCCESS),
  refreshTokensFailure: withError(AUTH.REFRESH_TOKENS_FAILURE),

  fetchUserProfile: prepared(USER.FETCH_USER_PROFILE, (callback?: Callback) => ({ callback })),
  fetchUserProfileSuccess: withModel<Profile>(USER.FETCH_USER_PROFILE_SUCCESS),
  fetchUserProfileFailure: withError(USER.FETCH_USER_PROFILE_FAILURE),
  fetchUserProfileOverview: prepared(USER.FETCH_USER_PROFILE_OVERVIEW, (callback?: Callback) => ({
    callback,
  })),
  updateUserProfileOverview: withPayload<ProfileOverview | undefined>(USER.UPDATE_USER_PROFILE_OVERVIEW),
  fetchBuyAgainProducts: bare(USER.FETCH_BUYAGAIN_PRODUCTS),
  fetchBuyAgainProductsDone: withPayload<readonly BuyAgainProduct[] | null>(
    USER.FETCH_BUYAGAIN_PRODUCTS_DONE,
  ),

  fetchUserReferral: withPayload<{ readonly pageId: number }>(REFERRAL.FETCH_USER_REFERRAL),
  fetchUserReferralSuccess: withModel<ReferralTransaction>(REFERRAL.FETCH_USER_REFERRAL_SUCCESS),
  fetchUserReferralFailure: withPayload<string>(REFERRAL.FETCH_USER_REFERRAL_FAILURE),

  fetchWallet: bare(WALLET.FETCH_WALLET),
  fetchWalletSuccess: withPayload<Wallet>(WALLET.FETCH_WALLET_SUCCESS),
  fetchWalletFailure: withPayload<string>(WALLET.FETCH_WALLET_FAILURE),
  /** The statement of that many months. */
  fetchWalletTransactions: withPayload<number>(WALLET.FETCH_TRANSACTIONS),
  fetchWalletTransactionsSuccess: withPayload<Wallet>(WALLET.FETCH_TRANSACTIONS_SUCCESS),
  fetchWalletTransactionsFailure: withPayload<string>(WALLET.FETCH_TRANSACTIONS_FAILURE),

  fetchUserPayment: withPayload<ListRequest | undefined>(PAYMENT.FETCH_USER_PAYMENT),
  fetchUserPaymentSuccess: withModels<PaymentCard>(PAYMENT.FETCH_USER_PAYMENT_SUCCESS),
  fetchUserPaymentFailure: withError(PAYMENT.FETCH_USER_PAYMENT_FAILURE),
  updatePaymentCardStatus: withPayload<string | undefined>(PAYMENT.FETCH_USER_SET_DEFAULT),
  updatePaymentCardStatusSuccess: withModels<PaymentCard>(PAYMENT.FETCH_USER_SET_DEFAULT_SUCCESS),
  updatePaymentCardStatusFailure: withError(PAYMENT.FETCH_USER_SET_DEFAULT_FAILURE),
  deletePaymentCard: withPayload<Deletion>(PAYMENT.FETCH_USER_DELETE_CARD),
  deletePaymentCardSuccess: bare(PAYMENT.FETCH_USER_DELETE_CARD_SUCCESS),
  deletePaymentCardFailure: withError(PAYMENT.FETCH_USER_DELETE_CARD_FAILURE),
  updateUserPaymentSuccess: withModels<PaymentCard>(PAYMENT.UPDATE_USER_CARD_SUCCESS),

  fetchUserAddresses: withPayload<ListRequest | undefined>(ADDRESSES.FETCH_USER_ADDRESSES),
  fetchUserAddressesSuccess: withModels<Address>(ADDRESSES.FETCH_USER_ADDRESSES_SUCCESS),
  fetchUserAddressesFailure: withError(ADDRESSES.FETCH_USER_ADDRESSES_FAILURE),
  addUserAddress: withPayload<AddressForm<AddressOutcome>>(ADDRESSES.ADD_USER_ADDRESS),
  addUserAddressSuccess: bare(ADDRESSES.ADD_USER_ADDRESS_SUCCESS),
  addUserAddressFailure: withError(ADDRESSES.ADD_USER_ADDRESS_FAILURE),
  setDefaultAddress: withPayload<string | undefined>(ADDRESSES.SET_ADDRESS_DEFAULT),
  setDefaultAddressSuccess: withModel<Address>(ADDRESSES.SET_ADDRESS_DEFAULT_SUCCESS),
  setDefaultAddressFailure: withError(ADDRESSES.SET_ADDRESS_DEFAULT_FAILURE),
  deleteAddress: withPayload<Deletion>(ADDRESSES.DELETE_USER_ADDRESS),
  deleteAddressSuccess: bare(ADDRESSES.DELETE_USER_ADDRESS_SUCCESS),
  deleteAddressFailure: withError(ADDRESSES.DELETE_USER_ADDRESS_FAILURE),
  /** The form and its callback lie one level deeper than those of a new address. */
  updateAddress: withPayload<{ readonly id: string; readonly data: AddressForm<Outcome> }>(
    ADDRESSES.UPDATE_USER_ADDRESS,
  ),
  updateAddressSuccess: bare(ADDRESSES.UPDATE_USER_ADDRESS_SUCCESS),
  updateAddressFailure: withError(ADDRESSES.UPDATE_USER_ADDRESS_FAILURE),
  getBillingAddresses: withPayload<{ readonly addressType: string; readonly onCallback?: Callback }>(
    ADDRESSES.FETCH_USER_BILLING_ADDRESSES,
  ),
  getBillingAddressesSuccess: withModels<Address>(ADDRESSES.FETCH_USER_BILLING_ADDRESSES_SUCCESS),
  getBillingAddressesFailure: withError(ADDRESSES.FETCH_USER_BILLING_ADDRESSES_FAILURE),
  addNewBillingAddress: withPayload<NewBillingAddress>(ADDRESSES.ADD_NEW_BILLING_ADDRESSES),
  removeNewBillingAddress: bare(ADDRESSES.REMOVE_NEW_BILLING_ADDRESSES),
};

export const {
  updatePaymentCardStatus,
  updatePaymentCardStatusSuccess,
  updatePaymentCardStatusFailure,
  deletePaymentCard,
  deletePaymentCardSuccess,
  deletePaymentCardFailure,
  getBillingAddresses,
  getBillingAddressesSuccess,
  getBillingAddressesFailure,
  addNewBillingAddress,
  removeNewBillingAddress,
  setDefaultAddress,
  setDefaultAddressSuccess,
  setDefaultAddressFailure,
  deleteAddress,
  deleteAddressSuccess,
  deleteAddressFailure,
  updateAddress,
  updateAddressSuccess,
  updateAddressFailure,
} = UserActions;
