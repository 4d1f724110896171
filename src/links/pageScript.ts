import { ConfigHelper } from '#/config/ConfigHelper';
import type { Loyalty } from '#/models/Loyalty';
import type { Profile } from '#/models/Profile';
import { ShopAddress } from './ShopAddress';

/** The members of the loyalty record, in the order and under the names that the storefront's pages know. */
const loyaltyMembers = [
  'active',
  'cardNumber',
  'displayName',
  'emailId',
  'expiringDate',
  'expiringPoints',
  'firstName',
  'memberLinkingStatus',
  'memberStatus',
  'message',
  'mobileNumber',
  'okToAccrue',
  'okToRedeem',
  'pendingPoints',
  'pointsAvailable',
  'result',
  'resultCode',
  'scbCard',
  'tierStatus',
  'accountEnquiryStatus',
  'verifiedUser',
  'loyaltyLinkingMode',
  'loyaltyVerificationMode',
] as const satisfies readonly (keyof Loyalty)[];

/** A value as it may stand in a page's script, whatever texts it holds. */
const literal = (value: unknown): string => JSON.stringify(value).replaceAll('<', '\\u003c');

const tidy = `
const style = document.createElement('style');
style.textContent = \`
  body { margin-top: 0 !important }
  #wrapper { padding-top: 0 !important }
  #branch-banner-iframe, #page-header, #contact-info-box-04, #add-navigation.brand-menu,
  .main-footer, .header, .zopim { display: none !important }\`;
(document.head || document.documentElement).append(style);
for (const name of ['header', 'footer', '#navbar-container', '.mob-custLocation-container'])
  document.querySelector(name)?.remove();
for (const place of [19, 17, 16]) {
  const article = document.querySelector('#main-part > * > * > * > article:nth-child(' + place + ')');
  if (article?.children[1]?.children[0]?.textContent.includes('iPhone and Android apps')) article.remove();
}`;

/**
 * Tells a page that it runs inside the app. The page itself is asked where it comes from, at the moment the script
 * runs there: only the storefront's own learns who the shopper is and may speak to the app.
 */
export function pageScript(profile: Profile | undefined): string {
  const overview = profile?.overview;
  const loyalty = overview?.loyalty;
  const country = ConfigHelper.getCountryCode();
  const language = ConfigHelper.getLanguage();
  const forAll = {
    inAppWebview: true,
    userType: '',
    customerPK: '',
    conceptName: ConfigHelper.getConcept(),
    countryIsoCode: country,
    languageCode: language,
    siteConceptName: ConfigHelper.getConcept(),
    loyalty: null,
  };
  const forShop = {
    ...forAll,
    ...(overview && { userType: profile.type, customerPK: overview.customerId ?? '' }),
    ...(loyalty && {
      loyalty: Object.fromEntries(loyaltyMembers.map((name) => [`_${name}`, loyalty[name]])),
    }),
  };
  const isShop = ShopAddress.origins()
    .map((origin) => `location.origin === ${literal(origin)}`)
    .join(' || ');
  // Strict code stays closed to a page that looks at the text of whoever calls its functions.
  return `(() => {
'use strict';
window.inAppWebview = true;
if (${isShop || 'false'}) {
  window.appData = ${literal(forShop)};
  window.do_app_login = () => { location.href = ${literal(`/${country}/${language}/login`)}; };
  window.app_trackEvent = (category, action, label) => window.ReactNativeWebView.postMessage(
    JSON.stringify({ method: 'app_trackEvent', payload: { category, action, label } }));
} else window.appData = ${literal(forAll)};
${tidy}
})();`;
}
