/** Pages as the experience service knows them. */
export const Pages = {
  BASKET: 'BasketPage',
  HOME: 'HomePage',
  PDP: 'ProductPage',
  PRE_BASKET: 'PreBasketPage',
  THANK_YOU: 'Thankyou',
  Search: 'SearchPage',
  Category: 'CategoryPage',
  Payment: 'PaymentPage',
  SPLASH: 'SplashPage',
  PDP_IN_STOCK: 'ProductPage_In_Stock',
  PDP_OUT_OF_STOCK: 'ProductPage_Out_Of_Stock',
  Shipping: 'ShippingPage',
  Signin: 'Signin',
  Signup: 'Signup',
  VeloraPopup: 'VeloraPopup',
} as const;
