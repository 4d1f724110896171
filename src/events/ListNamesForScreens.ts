/** From where a product page or a checkout step was opened. */
export const ListNamesForScreens = {
  home: 'Home',
  search: 'Search',
  basket: 'Basket',
  favourite: 'Favourite',
  myAccount: 'MyAccount',
  orderDetails: 'OrderDetails',
  orderConfirmation: 'OrderConfirmation',
  productDetails: 'ProductDetails',
  checkout: 'CheckoutScreen',
  payment: 'paymentScreen',
  review: 'review',
  links: 'links',
  billing: 'Billing',
  checkoutScreen: 'Checkout',
  loyalty: 'loyalty',
} as const;
