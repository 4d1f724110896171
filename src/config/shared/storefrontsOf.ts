import type { Brand } from '../brands';
import {
  customerCare,
  loyaltyOrigin,
  mapDirections,
  searchApplications,
  shopDomain,
  shopOrigin,
} from '../deployment';
import type { StorefrontConfig } from '../StorefrontConfig';
import { appleSignInErrorMessages } from './appleSignInErrorMessages';
import { backendAddresses } from './backendAddresses';
import { badgeColors } from './badgeColors';
import { brandSettings } from './brandSettings';
import { byLanguage } from './byLanguage';
import { combine } from './combine';
import { giftCardBrandMessages } from './giftCardBrandMessages';
import { gulfSettings } from './gulfSettings';
import { isLaterBrand } from './isLaterBrand';
import { type GulfCountry, searchIndexes } from './searchIndexes';
import { type Slots, slotLists } from './slots';
import { helpCentre } from './webPages';

/** What follows from brand and country alone. */
const siteSettings = (country: GulfCountry, brand: Brand): StorefrontConfig => {
  const origin = shopOrigin(brand, country);
  const domain = shopDomain(brand, country);
  return {
    hostName: origin,
    ...(isLaterBrand(brand) ? { currentDomain: origin } : { domainName: domain }),
    baseVersion: '/v2/',
    ...backendAddresses(origin, country),
    googleMapsUrl: mapDirections,
    algolia: {
      ...searchApplications.one,
      ...searchIndexes('prod', country, brand),
      tagFilter: '',
      querySuggestionIndex: `prod_${brand}_Product_query_suggestions`,
      minimumPrice: 1,
    },
    isEmiFeatureEnabled: true,
    customerCare: customerCare(brand, country),
    htmlDomainName: byLanguage((l) => `${origin}/${country}/${l}`),
    thankYouPageReferralLearnMore: byLanguage((l) => `${origin}/${country}/${l}/refer-a-friend`),
    notificationCenterDeepLinkUrlPrefix: byLanguage((l) => `${domain}/${country}/${l}`),
    veloraPopUpTnCLink: byLanguage((l) => `${loyaltyOrigin}/${country}/${l}/program-rules`),
    helpCentreURLFormat: helpCentre(brand, country),
    clickCollectUrl: '/click-and-collect',
    apiErrorMessages: giftCardBrandMessages(country),
    appleSignInErrorMessages,
    badgeColorMapReStructured: badgeColors,
  };
};

/**
 * Makes the storefronts of one country. Layers, lowest first: what follows from brand and country, the brand's
 * settings, the country's, the storefront's own. Nothing is built before the storefront is asked for.
 */
export const storefrontsOf =
  (country: GulfCountry, settings: () => StorefrontConfig) =>
  (brand: Brand, own: (slots: Slots) => StorefrontConfig) =>
  () =>
    combine(
      siteSettings(country, brand),
      gulfSettings(brand),
      brandSettings[brand],
      settings(),
      own(slotLists(`${brand}${country}`)),
    );
