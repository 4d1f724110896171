import type { Brand } from '../brands';
import { contentHub as contentHubOf, searchApplications, shopDomain, staging } from '../deployment';
import type { StorefrontConfig } from '../StorefrontConfig';
import { backendAddresses } from './backendAddresses';
import { byLanguage } from './byLanguage';
import { isLaterBrand } from './isLaterBrand';
import { onBoth } from './onBoth';
import { type GulfCountry, searchIndexes } from './searchIndexes';
import { soldByDastrel, tagged } from './searchTags';

/** Storefronts whose staging indexes lie in the second production application. */
const inSecondApplication: { readonly [country in GulfCountry]?: readonly Brand[] } = {
  ae: ['orvella', 'brasko', 'vorn', 'karvel'],
  kw: ['vorn', 'karvel'],
  qa: ['orvella', 'nimbra', 'dastrel', 'quillon', 'brasko', 'tamsik', 'vorn', 'karvel'],
  eg: ['karvel'],
  om: ['dastrel', 'vorn', 'karvel'],
};

const searchTags = (country: GulfCountry, brand: Brand) => {
  if (brand === 'dastrel') return soldByDastrel;
  if (brand === 'nimbra') return tagged('nimbra', 'brasko');
  if (brand === 'elphin') return tagged('nimbra');
  return brand === 'tamsik' && country !== 'bh' && country !== 'kw' ? tagged('tamsik', 'brasko') : '';
};

const recommendationKey = (country: GulfCountry, brand: Brand) => {
  const { shared, bh, sa } = staging.recommendationKeys;
  if (country === 'om') return brand === 'karvel' ? shared : '';
  if (isLaterBrand(brand)) return shared;
  return { ae: shared, qa: shared, eg: shared, bh, sa, kw: '' }[country];
};

const recommendations = (country: GulfCountry, brand: Brand): StorefrontConfig['strands'] => {
  const key = recommendationKey(country, brand);
  const isShown =
    isLaterBrand(brand) ||
    brand === 'dastrel' ||
    (brand === 'tamsik' && (country === 'ae' || country === 'kw' || country === 'qa'));
  const hasNoHome = brand === 'karvel' || (brand === 'vorn' && (country === 'kw' || country === 'om'));
  return {
    apiKey: { en: key, ar: key },
    homeTitle:
      brand === 'orvella'
        ? { en: 'Most Popular', ar: 'الأكثر شهرة' }
        : { en: 'Recently Viewed', ar: 'استعرضتها مؤخرًا' },
    dsStrandsShow: isShown ? 'true' : 'false',
    templates: {
      home: hasNoHome ? '' : `${(brand === 'elphin' ? 'dastrel' : brand).toUpperCase()}_HOME-4`,
      ...(brand === 'orvella' && country === 'qa' && { searchOurSuggestionsTPL: 'ORVELLA_CART-2' }),
    },
  };
};

const testMessage = (page: string) => onBoth(`${page} test message`);

/** What single storefronts try out in staging. */
const trials: { readonly [country in GulfCountry]?: { readonly [brand in Brand]?: StorefrontConfig } } = {
  ae: {
    dastrel: {
      bottomFunnelMessages: {
        paymentPage: testMessage('paymentPage'),
        basketPage: testMessage('basketPage'),
        shippingPage: testMessage('shippingPage'),
      },
    },
    quillon: { fodelStationsCount: '800' },
    tamsik: { veloraPopupFlowChanges: onBoth({ enabled: true }) },
  },
  eg: { vorn: { isPDPVideoEnabled: true } },
};

/** The content hub is switched off, yet most storefronts name one; two of them name another than their own. */
const contentHub = (country: GulfCountry, brand: Brand) => {
  if (brand === 'elphin') return staging.contentHub('nimbra');
  return country === 'sa' && brand === 'brasko' ? contentHubOf(brand) : staging.contentHub(brand);
};
const hasContentHub = (country: GulfCountry, brand: Brand) => {
  if (isLaterBrand(brand) || (country === 'kw' && brand === 'quillon')) return false;
  return country !== 'qa' || brand === 'nimbra' || brand === 'dastrel';
};

const switches = (country: GulfCountry, brand: Brand): StorefrontConfig => ({
  ...((country !== 'qa' || isLaterBrand(brand)) && { isFodelEnabled: true }),
  ...((country !== 'qa' || isLaterBrand(brand) || brand === 'dastrel') && {
    shouldShowQueueItVirtualWaitingRoom: false,
    queueItPages: { ios: [], android: [] },
  }),
  ...(!isLaterBrand(brand) && { isAmexEnabled: true }),
  ...(!isLaterBrand(brand) &&
    (country === 'sa' || (country === 'ae' && brand !== 'dastrel')) && { isTabbyInstallmentEnabled: true }),
  ...(!isLaterBrand(brand) && country === 'sa' && { monetateBasedAlgoliaIndexEnabled: false }),
  ...((isLaterBrand(brand) || brand === 'dastrel') && { shouldListAllCountries: true }),
  ...(brand === 'vorn' && country !== 'eg' && country !== 'om' && { isCharityDonationEnabled: true }),
});

/** What staging changes in a Gulf storefront; everything else stays as in production. */
export const gulfStaging = (country: GulfCountry, brand: Brand, userInfo: string): StorefrontConfig => {
  const origin = staging.shopOrigin(brand, country);
  const hasOddName = country === 'bh' && (brand === 'dastrel' || brand === 'quillon');
  const container = staging.tagManager;
  return {
    [hasOddName ? 'StaticPageUATCredentials' : 'staticPageUatCredentials']: userInfo,
    hostName: origin,
    domainName: shopDomain(brand, country),
    ...(brand === 'dastrel' && (country === 'ae' || country === 'qa') && { currentDomain: origin }),
    ...backendAddresses(origin, country),
    htmlDomainName: byLanguage((l) => `${origin.replace('//', `//${userInfo}`)}/${country}/${l}`),
    ...(!isLaterBrand(brand) && {
      veloraPopUpTnCLink: byLanguage((l) => `${staging.loyaltyOrigin}/${country}/${l}/program-rules`),
    }),
    algolia: {
      ...(inSecondApplication[country]?.includes(brand) ? searchApplications.two : staging.searchApplication),
      ...searchIndexes('uat', country, brand),
      tagFilter: searchTags(country, brand),
    },
    monetate: {
      isMonetateFreeShippingPromoEnabled:
        brand === 'dastrel' || (brand === 'quillon' && country !== 'bh' && country !== 'sa'),
      channelId: staging.personalisationChannel(brand),
    },
    strands: recommendations(country, brand),
    gtm: {
      containerId: {
        ios: { en: container.ios, ar: container.ios },
        android: { en: container.android, ar: container.android },
      },
    },
    ...(hasContentHub(country, brand) && {
      amplienceConfig: { isAmplienceEnabled: false, amplienceURL: contentHub(country, brand) },
    }),
    fodelLocation: { latitude: 25.2048493, longitude: 55.2707828 },
    ...switches(country, brand),
    ...trials[country]?.[brand],
  };
};
