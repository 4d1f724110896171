/*
 * Reads the `user` slice for screens: flags, tokens and error texts come straight from the state,
 * while JSON records are turned into models on the way out. Three small factories build the loader
 * and error readers from a key, and `selectModel`, `selectModels` and `modelSelector` join a
 * reader of the state with the model or function that shapes its result. Wallets pass through
 * `copyOf` and buy-again products through `railItem`. Nothing here dispatches or changes the
 * slice.
 */
import { UserTypes } from '#/http/HybrisConstants';
import { Address } from '#/models/Address';
import { Brand } from '#/models/Brand';
import { CMSProductRail } from '#/models/CMSProductRail';
import { PaymentCard } from '#/models/PaymentCard';
import { Price } from '#/models/Price';
import { ProductRecommendations } from '#/models/ProductRecommendations';
import { Profile } from '#/models/Profile';
import { Wallet } from '#/models/Wallet';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { modelSelector, selectModel, selectModels } from '../modelSelector';
import type { BuyAgainProduct, UserState } from './UserState';

interface WithUser {
  readonly user: UserState;
}

/**
 * The key is typed by the slice's own loaders, so a reader for an operation that the state does
 * not have fails to compile.
 */
const loading = (key: keyof UserState['loaders']) => (state: WithUser) => state.user.loaders[key];
/**
 * Gives undefined when the operation has no error, for callers that tell that apart from a text.
 */
const error = (key: keyof UserState['error']) => (state: WithUser) => state.user.error[key];
/**
 * Turns undefined into '', so an operation without an error and one that failed with an empty
 * message read the same.
 */
const errorText = (key: keyof UserState['error']) => (state: WithUser) => state.user.error[key] ?? '';

/**
 * Goes through the serialized form and back, so a screen gets a Wallet built anew and not the
 * instance held in the state. Undefined is handed on as it is.
 */
const copyOf = (wallet: Wallet | undefined) =>
  wallet && ObjectMapper.deserialize(Wallet, ObjectMapper.serialize(wallet));

/**
 * Builds the model that the rail draws from the flat record of the search. Prices that the record
 * leaves out become 0: without `employeePrice`, the item still gets a Price with the value 0.
 */
function railItem(product: BuyAgainProduct): CMSProductRail {
  // The default is needed because `wasPrice` is also used as a bare number below, outside the
  // `price` helper and its own default.
  const { currencyCode, wasPrice = 0 } = product;
  const price = (value = 0) => new Price(currencyCode, '', 'normal', value);
  const item = new CMSProductRail();
  item.name = product.name;
  item.badges = product.badges;
  item.basketProductImageUrl = product.imageSquare;
  item.price = price(product.price);
  item.priceWasValue = wasPrice; // lies in the price just set
  item.basePrice = price(wasPrice);
  item.employeePrice = price(product.employeePrice);
  // Written into the concept that a new item already carries, unlike the brand, which is replaced
  // as a whole.
  item.concept.name = product.concept;
  item.brand = new Brand(product.manufacturer);
  item.code = product.productCode;
  return item;
}

/** Reads the `user` slice. Screens take the models through `useModel`. */
export const UserSelector = {
  getToken: (state: WithUser) => state.user.token,
  // Having a token is not enough, as its `user_type` has to be the registered one. Without a token
  // the comparison is false.
  isUserLoggedIn: (state: WithUser) => state.user.token?.user_type === UserTypes.registered,

  getUserProfile: selectModel(Profile, (state: WithUser) => state.user.profile),
  getUserProfileLoading: loading('profile'),
  getUserProfileError: errorText('profile'),
  // No profile, a profile without an overview and an overview without the flag all count as not an
  // employee.
  isEmployee: (state: WithUser): boolean => {
    const overview = state.user.profile?.overview as { readonly isEmployee?: boolean } | undefined;
    return overview?.isEmployee ?? false;
  },

  // Handed out as the stored JSON record; no model is built for it.
  getUserReferrals: (state: WithUser) => state.user.referral,
  getUserReferralLoading: loading('referral'),
  getUserReferralError: error('referral'),

  getUserPayments: selectModels(PaymentCard, (state: WithUser) => state.user.payments),
  getUserPaymentsLoading: loading('payments'),
  getUserPaymentsErrorMessage: errorText('payments'),
  getSetDefaultPaymentCardLoading: loading('setDefaultPaymentCard'),
  getSetDefaultPaymentCardErrorMessage: errorText('setDefaultPaymentCard'),
  getDeletePaymentCardLoading: loading('deletePaymentCard'),
  getDeletePaymentCardErrorMessage: errorText('deletePaymentCard'),

  getUserAddresses: selectModels(Address, (state: WithUser) => state.user.addresses),
  userAddressesLoading: loading('addresses'),
  userAddressesErrorMessage: errorText('addresses'),
  getSetDefaultAddressLoading: loading('setDefaultAddress'),
  getSetDefaultAddressErrorMessage: errorText('setDefaultAddress'),
  getDeleteAddressLoading: loading('deleteAddress'),
  getDeleteAddressErrorMessage: errorText('deleteAddress'),
  getAddAddressLoading: loading('addAddress'),
  getUpdateAddressLoading: loading('updateAddress'),
  /** "-1" stands for a new address. */
  getAddressById: selectModel(Address, (state: WithUser, id: string) =>
    id === '-1' ? undefined : state.user.addresses.find((address) => address.id === id),
  ),

  /** New ones first, the default address last; who is in both lists stands here twice. */
  getUserBillingAddresses: modelSelector(
    (state: WithUser) => state.user,
    ({ addresses, billingAddresses, newBillingAddresses }) => [
      ...newBillingAddresses,
      ...[...addresses, ...billingAddresses].sort(
        (a, b) => Number(a.defaultAddress ?? false) - Number(b.defaultAddress ?? false),
      ),
    ],
  ),
  getBillingAddressesLoading: loading('billingAddresses'),
  getBillingAddressesErrorMessage: errorText('billingAddresses'),

  getWallet: modelSelector((state: WithUser) => state.user.wallet, copyOf),
  getWalletLoading: loading('wallet'),
  getWalletError: error('wallet'),
  getTransactionHistory: modelSelector((state: WithUser) => state.user.transactionHistory, copyOf),
  getTransactionHistoryLoading: loading('transactionHistory'),
  getTransactionError: error('transactionHistory'),

  getBuyAgainProducts: modelSelector(
    (state: WithUser) => state.user.buyAgainProducts,
    (products) =>
      products?.length
        ? new ProductRecommendations({ template: 'buyagain', products: products.map(railItem) })
        : undefined,
  ),
};
