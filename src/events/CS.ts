import { screenNames } from './screenNames';

/** Screen names for the experience analytics. */
export const CS = {
  ...screenNames,
  myAccount: 'My Account',
  countrySwitch: 'Country Switch',
  reviewList: 'MyAccount > Review - ReviewList',
  notificationCentre: 'Notification',
  offers: 'Offer',
  storeLocator: 'Store Locator',
  myPaymentAddNewCard: 'MyAccount > PaymentAddCard',
  forgotPassword: 'Forgot Password',
  resetPassword: 'Reset Password',
  search: 'Search',
  favourite: 'Favourite',
  country: 'Country Selection',
  clickAndCollect: 'Click And Collect',
  homeDelivery: 'Home Delivery',
  productSearchScreen: 'Product Search',
  refine: 'refine',
  refineSelection: 'Refine Selection',
  notification: 'Notification Setting',
  preCheckout: 'PreCheckout',
  plp: 'PLP Selection',
  departmentSelection: 'Department Selection',
} as const;
