import { colorFamilies } from './catalogue/colors';
import { commerceBase } from './commerce';
import type { Storefront } from './storefront';

/** The colour filter's swatches. India's record has no such table. */
const filterColors = Object.fromEntries(
  Object.values(colorFamilies).map(({ en, hex }) => [en, { bgColor: hex }]),
);

/** Leads every service that the built-in tables name to this sandbox, so the app itself needs no demo mode. */
export function remoteConfiguration(
  { concept, country }: Storefront,
  origin: string,
): Record<string, unknown> {
  const services = `${origin}${commerceBase}${country === 'eg' ? '/eg' : ''}`;
  const english = (path: string) => `${origin}/${country}/en${path}`;
  /** India has one language, and its record plain texts, which a text for each language would not replace. */
  const page = (path: string) =>
    country === 'in' ? english(path) : { en: english(path), ar: `${origin}/${country}/ar${path}` };
  const paymentLogos = { en: `${origin}/pictures/payment/all.png`, ar: `${origin}/pictures/payment/all.png` };
  const wallets = ['mobikwik', 'paytm', 'jiomoney'].map((name) => [
    name,
    `${origin}/pictures/payment/${name}.png`,
  ]);
  const blog = { link: page('/blog') };
  return {
    hostName: origin,
    currentDomain: origin,
    baseUrlSecure: services,
    baseUrlCache: `${services}/cache`,
    htmlDomainName: page(''),
    staticPageBaseUrl: origin,
    thankYouPageReferralLearnMore: page('/refer-a-friend'),
    helpReturnPolicy: page('/returns'),
    helpCentreURLFormat: page('/help'),
    veloraPopUpTnCLink: page('/program-rules'),
    blogURL: page('/blog'),
    localizationString: {
      checkOut: { tabbyEMIInfoLink: page('/pay-in-parts'), tabbyInfoLink: page('/pay-later') },
    },
    staticUrls: { webComponent: { ios: blog, android: blog } },
    staticWebURL: { 'staticWebContent-1': page('/notice') },
    notificationCenterDeepLinkUrlPrefix: {
      en: `${new URL(origin).host}/${country}/en`,
      ar: `${new URL(origin).host}/${country}/ar`,
    },
    isVideoBannerEnabled: true,
    amplienceConfig: { amplienceURL: `${origin}/headless` },
    pdpPaymentLogoModule: { ios: paymentLogos, android: paymentLogos },
    // The sandbox's web site has no page for a new password.
    enableResetPasswordNativeFlow: { ios: { enabled: true }, android: { enabled: true } },
    // What the sandbox's goods can show.
    isPDPVideoEnabled: true,
    isNonSellableProductHideComponents: true,
    extendedSizesModule: { isEnabled: true },
    groupSizeAndColorVariantsModule: { isEnabled: true },
    paymentLogos: { visa: `${origin}/pictures/payment/visa.png` },
    ...(country === 'in'
      ? { googleMaps: { apiKey: 'sandbox-maps-key' }, globalMessages: Object.fromEntries(wallets) }
      : { badgeColorMapReStructured: filterColors }),
    posthogModuleConfiguration: { apiHost: `${origin}/events/${concept}` },
    serviceAddresses: {
      liveChat: `${origin}/live-chat`,
      search: `${origin}/search`,
      searchInsights: `${origin}/insights`,
      personalisation: `${origin}/personalisation`,
      recommendations: `${origin}/recommendations`,
      timing: `${origin}/timing`,
      pickupPoints: `${origin}/pickup-points`,
      places: `${origin}/places`,
      stock: `${origin}/stock`,
      waitingRoom: `${origin}/waiting-room`,
    },
  };
}
