import { screenNames } from './screenNames';

/** Screen names for the tag manager. */
export const GA = {
  ...screenNames,
  searchResults: 'SearchResults',
  myReview: 'MyAccount > Reviews',
  myOrderHistory: 'MyAccount > Orders',
  myPayment: 'MyAccount > Payment',
  myPaymentAddCard: 'MyAccount > Payment > AddNewCard',
  notificationCentre: 'notificationCentre',
  notification: 'Notification',
  signUpWithPhone: 'SignUp with phone',
  signUpWithoutPhone: 'SignUp without phone',
  static: 'Static > ',
  storeLocator: 'StoreLocator',
  offers: 'Offers',
  checkingOrders: 'Checking orders',
  checkingAddress: 'Checking addresses',
  onboardCountry: 'Onboard > Country',
  loyalty: 'Loyalty',
  cross: 'cross',
  paymentMode: 'Checkout Payment Mode',
} as const;
