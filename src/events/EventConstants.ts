/** The event names that the tag manager and the search insights receive. */
export const EventConstants = {
  ProductListViews: 'productListViews',
  PromotionClick: 'promotionClick',
  OpenScreen: 'OpenScreen',
  AppInit: 'appInit',
  AddToCart: 'addToCart',
  RemoveFromCart: 'removeFromCart',
  TransactionCompleted: 'TransactionCompleted',
  Transaction: 'transaction',
  Refund: 'refund',
  ProductClick: 'productClick',
  ProductView: 'productView',
  CheckoutOption: 'checkoutOption',
  Checkout: 'checkout',
  PromoViews: 'promoViews',
  PromoView: 'promoView',
  ProductConversion: 'productConversion',
} as const;
