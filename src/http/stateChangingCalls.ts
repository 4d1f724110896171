const suffixes = {
  'hybris/users/': [
    'registerUser',
    'getOTP',
    'verifyOTP',
    'login',
    'loginWithFacebook',
    'guestLogin',
    'addAddress',
    'updateAddress',
    'deleteAddress',
    'setDefaultAddress',
    'getAddress',
    'getPayments',
    'updatePaymentCardStatus',
    'setDefaultPayment',
    'updateProfile',
  ],
  'hybris/favourites/': ['addProductToFavourites', 'removeProductFromFavourites'],
  'hybris/carts/': [
    'addToCart',
    'updateProductQty',
    'deleteProductFromCart',
    'addAllReferenceProducts',
    'applyVouchers',
    'deleteVoucher',
    'applyGiftCards',
    'deleteGiftCard',
    'cardPromotionMessage',
    'cardBinPromotion',
    'changePayMode',
  ],
  'hybris/customer/': ['addFeedback', 'deleteReview'],
  'hybris/loyalty/': [
    'createAccount',
    'claimAccount',
    'requestOtp',
    'verifyOtp',
    'payWithLoyalty',
    'linkLoyaltyCard',
  ],
};

/** Names of the calls after which the sibling apps read the shared signed-in state anew. */
export const stateChangingCalls: ReadonlySet<string> = new Set(
  Object.entries(suffixes).flatMap(([prefix, names]) => names.map((name) => prefix + name)),
);
