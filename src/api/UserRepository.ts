/*
 * Gathers the customer's backend calls into one object, with those of SignInRepository spread in.
 * An entry pairs an HTTP method and body format with a path template, a name from HybrisApiNames
 * and, where the answer matters, a converter into models. Callers pass pathParams, which fill the
 * placeholders in braces, and the converter then shapes the answer. Converters used by more than
 * one endpoint, or needing extra logic, are defined ahead of the object.
 */
import { HybrisApiNames } from '#/http/HybrisApiNames';
import { Address } from '#/models/Address';
import { ClickCollectPOSList } from '#/models/ClickCollectPOSList';
import { CustomerDefaultPos } from '#/models/CustomerDefaultPos';
import { FavouriteProduct } from '#/models/FavouriteProduct';
import { PaymentCard } from '#/models/PaymentCard';
import { Profile } from '#/models/Profile';
import { ProfileOverview } from '#/models/ProfileOverview';
import { ReferralTransaction } from '#/models/ReferralTransaction';
import { Wallet } from '#/models/Wallet';
import { endpoint, listOf, modelOf } from './endpoint';
import { HybrisClient } from './HybrisClient';
import { SignInRepository } from './SignInRepository';

const names = HybrisApiNames.users;
const user = '/v2/{siteId}/{language}/users/{userId}';
const userV3 = '/v3/{siteId}/{language}/users/{userId}';
/**
 * Has no {userId}, unlike the user paths, so the request parameters do not say whose wishlist is
 * meant.
 */
const wishlist = '/v2/{siteId}/{language}/customer/wishlist/current';

const addresses = listOf(Address, 'addresses');
/**
 * getAddress and getBillingAddress call the same URL, so the choice is made here on the converted
 * models. An address without the billing flag is left out.
 */
const billingAddresses = (answer: unknown) => addresses(answer).filter((address) => address.isBillingAddress);
/**
 * An answer without the payments field gives an empty list. paymentsOrAnswer therefore checks for
 * the field first: {done: true} comes back as it is, and callers of updatePaymentCardStatus must
 * be ready for either an array or a plain object.
 */
const payments = listOf(PaymentCard, 'payments');
/** The backend may confirm a new default card without listing the cards. */
const paymentsOrAnswer = (answer: unknown): PaymentCard[] | object =>
  Object.hasOwn(answer as object, 'payments') ? payments(answer) : (answer as object);

/** Every commerce endpoint of the customer. */
export const UserRepository = {
  ...SignInRepository,
  // A function rather than a stored value, so the client is looked up at each call and not fixed
  // when the module loads; HybrisClient.updateClient can be called later.
  getApiClient: () => HybrisClient.instance,

  getProfile: endpoint('GET', user, names.getProfile, modelOf(Profile)),
  getProfileOverview: endpoint(
    'POST form',
    `${userV3}/landingPage`,
    names.getProfileOverview,
    modelOf(ProfileOverview),
  ),
  updateProfile: endpoint('PATCH form', user, names.updateProfile, modelOf(Profile)),
  changePassword: endpoint('PUT form', `${user}/password`, names.changePassword),

  getFavourite: endpoint('GET', wishlist, names.getFavourite, modelOf(FavouriteProduct)),
  removeFavourite: endpoint('DELETE', `${wishlist}/removeProduct`, names.removeFavourite),
  removeAllFavourites: endpoint('DELETE', `${wishlist}/removeAllProducts`, names.removeAllFavourites),

  getUserReferrals: endpoint(
    'GET',
    `${user}/getReferralTransactionDetails`,
    names.getUserReferrals,
    modelOf(ReferralTransaction),
  ),
  getWallet: endpoint('GET', `${user}/getWallet`, names.getWallet, modelOf(Wallet)),
  getWalletTransactionDetails: endpoint(
    'GET',
    `${user}/getWalletTransactionDetails`,
    names.getWalletTransactionDetails,
    modelOf(Wallet),
  ),

  getPayments: endpoint('GET', `${user}/paymentdetails`, names.getPayments, payments),
  updatePaymentCardStatus: endpoint(
    'POST form',
    `${user}/setDefaultPayment/{id}`,
    names.updatePaymentCardStatus,
    paymentsOrAnswer,
  ),
  deletePaymentCard: endpoint('DELETE', `${user}/paymentdetails/{id}`, names.deletePaymentCard),

  getAddress: endpoint('GET', `${user}/addresses`, names.getAddress, addresses),
  getBillingAddress: endpoint('GET', `${user}/addresses`, names.getBillingAddress, billingAddresses),
  addAddress: endpoint('POST form', `${user}/addresses`, names.addAddress, modelOf(Address)),
  updateAddress: endpoint('PUT form', `${user}/addresses/{addressId}`, names.updateAddress),
  setDefaultAddress: endpoint(
    'PATCH form',
    `${user}/addresses/{addressId}`,
    names.setDefaultAddress,
    modelOf(Address),
  ),
  deleteAddress: endpoint('DELETE', `${user}/addresses/{id}`, names.deleteAddress),

  getClickAndCollectStores: endpoint(
    'GET',
    `${user}/getCustomerDefaultPOS`,
    names.getClickAndCollectStores,
    listOf(CustomerDefaultPos, 'customerdefaultPOSList'),
  ),
  getPOSPerConcept: endpoint(
    'GET',
    `${user}/getPOSPerConcept`,
    names.getPOSPerConcept,
    modelOf(ClickCollectPOSList),
  ),
  updateDefaultPOS: endpoint('POST json', `${user}/updateDefaultPOS`, names.updateDefaultPOS),

  addNotificationDevice: endpoint('POST form', `${user}/addNotifDevice`, names.addNotificationDevice),
  removeNotificationDevice: endpoint(
    'POST form',
    `${user}/removeNotifDevice`,
    names.removeNotificationDevice,
  ),
  fetchBuyAgainProducts: endpoint('GET', `${userV3}/products/buyAgain`, names.getBuyAgainProducts),
};
