import type { Brand } from './brands';
import type { CountryCode } from './countryFacts';

/**
 * Everything that belongs to a deployment rather than to the product: hosts, accounts and telephone numbers.
 * The values are placeholders of the right form; a downloaded configuration may replace any of them.
 */
export const shopDomain = (brand: Brand, country: CountryCode) =>
  `${brand}${country === 'in' ? '-india' : ''}.example`;
export const shopOrigin = (brand: Brand, country: CountryCode) => `https://www.${shopDomain(brand, country)}`;
export const helpOrigin = (brand: Brand, country: CountryCode) => `https://help-${country}.${brand}.example`;
export const blogOrigin = (brand: Brand) => `https://blog.${brand}.example`;
export const blocksOrigin = (brand: Brand) => `https://origin.${brand}.example`;
export const contentHub = (brand: Brand) => `https://cms.${brand}.example`;
/** Keeps the animated pictures of the content hubs, each brand's under a name of its own. */
export const staticMediaDomain = 'media.torvane.example';
export const contentOrigin = 'https://content.torvane.example';
export const paymentImages = 'https://images.torvane.example/website_images/payment';
export const loyaltyOrigin = 'https://www.velora.example';
export const appStores = {
  ios: 'https://apps.torvane.example/ios',
  android: 'https://apps.torvane.example/android',
};
/** Where the links that open the three brands' apps lead. */
export const attributionHosts = ['orvella', 'tamsik', 'brasko'].map((brand) => `go.${brand}.example`);
export const mapDirections = 'https://www.google.com/maps/dir/?api=1';

/** Where the outside services answer. */
export const serviceAddresses = {
  /** Empty: the search's client knows the service's own hosts. */
  search: '',
  searchInsights: 'https://insights.algolia.io',
  /** Empty: no call is reported. */
  timing: '',
  liveChat: 'https://chat.support.example',
  stock: 'https://inventory.visibility.example',
  pickupPoints: 'https://api.pickup-partner.example',
  places: 'https://maps.googleapis.com',
  personalisation: 'https://decide.personalisation.example',
  recommendations: 'https://api.recommendations.example',
  /** Empty: each customer of the service has a host there. */
  waitingRoom: '',
};

export const searchApplications = {
  one: { appId: 'SEARCHAPP1', apiKey: 'e0d1c2b3a4958677f8e9d0c1b2a39485' },
  two: { appId: 'SEARCHAPP2', apiKey: '9f8e7d6c5b4a39281706f5e4d3c2b1a0' },
};
export const favouritesApplication = {
  favAppId: searchApplications.two.appId,
  favApiKey: searchApplications.two.apiKey,
};

export const recommendationKeys = { gulf: 'Tq3mZ8rPw2', india: 'Wn5kD2vXs9' };
export const personalisationChannel = (brand: Brand) => `a-torvane/p/app.${brand}.example`;
export const tagManager = { ios: 'GTM-0000001', android: 'GTM-0000002' };
export const analyticsTracker = { ios: 'UA-00000000-01', android: 'UA-00000000-02' };
export const productAnalytics = {
  apiHost: 'https://analytics.torvane.example',
  apiKey: 'Zt4Gw8Qn2Lx_6Rb1Vk9Md3Hs7Pc5Fj0Ya2Ue8Io4TqX',
};
/** The multi-brand store reports to a project of its own. */
export const storeAnalytics = {
  apiHost: productAnalytics.apiHost,
  apiKey: 'Hq7Wm2Xz9Kd-4Lp8Vr1Tn6Bc3Fs5Gj0Yu2Ae7Io9NwQ',
};
export const mapsKey = 'Bt6Nx1Qm8Vr3Kw5Zp2Hj9Lc4Ds7Fg0Ya3Ue6Io1';
export const videoKey = 'Kp3Rv8Xw2Mq9Ln4Tz7Hs1Jd6Fb0Gc5Ye8Uo3Wa2';
export const liveChat = {
  liveChatClientId: '5d4c3b2a19f8e7d6c5b4a39281f0e1d2',
  liveChatLicense: '00000000',
};

/** "800-WORD" with its digits on a telephone keypad, which the app dials. */
const lettered = (prefix: string, word: string) => {
  const digits = word.replace(/[A-Z]/g, (l) => '22233344455566677778889999'[l.charCodeAt(0) - 65]);
  return `${prefix}-${word} (${prefix}-${digits.replaceAll('-', '')})`;
};
const numbers: Record<CountryCode, Partial<Record<Brand, string>> & { group: string }> = {
  ae: { group: '' },
  bh: { group: '8000-1000' },
  eg: { group: '0020-200000000', karvel: lettered('800', '555-KARV') },
  in: { group: '1800-100-1000' },
  kw: { group: '18-00-100', tamsik: '1800-1001', karvel: '1800-1002' },
  om: { group: '+968-20000000', karvel: lettered('800', '555-KARV') },
  qa: { group: '', vorn: lettered('8000', 'VORN') },
  sa: {
    group: lettered('800', '555-00OV'),
    vorn: lettered('800', '555-VORN'),
    karvel: lettered('800', '555-KARV'),
  },
};
export const customerCare = (brand: Brand, country: CountryCode) =>
  numbers[country][brand] ?? (numbers[country].group || lettered('800', brand.toUpperCase()));

/** Named to whoever links a loyalty card that is linked already. */
export const supportPhoneNumber = '8000-123-4567';

/** The staging environment. The names and passwords of its web sites are build settings, not part of this file. */
export const staging = {
  shopOrigin: (brand: Brand, country: CountryCode) => `https://uat.${shopDomain(brand, country)}`,
  contentHub: (brand: Brand) => `https://cms-dev.${brand}.example`,
  loyaltyOrigin: 'https://uat.velora.example',
  searchApplication: { appId: 'SEARCHAPP0', apiKey: '0a1b2c3d4e5f60718293a4b5c6d7e8f9' },
  personalisationChannel: (brand: Brand) =>
    `a-torvane/d/${brand === 'dastrel' ? 'dev-app' : 'app'}.${brand}.example`,
  recommendationKeys: { shared: 'Sg5Tn1Yx7Q', bh: 'Bh2Kd8Vw4M', sa: 'Sa9Lp3Rz6J', in: 'In6Hc4Fx1T' },
  tagManager: { ios: 'GTM-0000003', android: 'GTM-0000004' },
};
