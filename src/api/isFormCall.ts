import type { RequestRecord } from '#/http/HttpTransport';

const contained = [
  'oauth/token',
  '/customer/login/apple',
  '/entries',
  '/buynow-add',
  '/postBillingSavedCard',
  '/password',
  '/setDefaultPayment',
  '/addresses',
  '/pincode',
  '/regions',
  '/areas',
  '/getAllCountries',
  '/paymentdetails',
  '/vouchers',
  '/forgottenpasswordtokens',
  '/loginFacebook',
  '/outofstockNotifyEmail',
  '/updateReviewUsefullness',
  '/addNotifDevice',
  '/removeNotifDevice',
];
const endings = ['/reviews', '/landingPage', '/selectWallet'];
const byMethod: Readonly<Record<string, RegExp>> = {
  patch: /\/users\//,
  post: /\/users$|\/verify\/mobile\/(otp|verifyOtp)|\/mobile\/forceupdate|\/cmsPage|\/storeLocator/,
};

/** Whether the commerce backend wants the form content type: it goes by the path, also for calls without a body. */
export function isFormCall({ url: path, method }: Pick<RequestRecord, 'url' | 'method'>): boolean {
  // A customer's mail address may begin with any of these words.
  const url = path.replace(/(\/users\/)[^/]+/, '$1');
  const removesEntries = url.includes('/removeentries');
  return (
    contained.some((part) => url.includes(part)) ||
    endings.some((ending) => url.endsWith(ending)) ||
    (byMethod[method.toLowerCase()]?.test(url) ?? false) ||
    (url.includes('/remove') && !removesEntries) ||
    (url.endsWith('/carts') && !removesEntries) ||
    (url.includes('/addProduct') && !url.includes('addProductsToCart')) ||
    (url.includes('/loyalty') && !/\/(createLoyaltyAccount|loyaltyPassUrl)$/.test(url))
  );
}
