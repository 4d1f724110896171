/** The steps of checkout that hold the address form within their own screen. */
export const addressFormMode = {
  checkoutInScreen: 'checkout-in-screen',
  paymentInScreen: 'payment-in-screen',
} as const;
