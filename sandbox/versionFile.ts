import type { Storefront } from './storefront';

const brandName = (concept: string) => concept[0].toUpperCase() + concept.slice(1);

/** The small file that every start reads first: may the app run, and where is its configuration? */
export const versionFile = (
  { concept }: Storefront,
  configurationAddress: string,
): Record<string, unknown> => ({
  isMaintenance: { ios: false, android: false },
  maintenance: {
    message: {
      en: 'We are making a few improvements. Please come back in a little while.',
      ar: 'نجري بعض التحسينات. يرجى العودة بعد قليل.',
    },
  },
  supportedVersion: { ios: { minimum: '1.0.0', force: [] }, android: { minimum: '1.0.0', force: [] } },
  forceUpgrade: {
    buttonTitle: { en: 'Update now', ar: 'حدّث الآن' },
    message: {
      en: `A new version of ${brandName(concept)} is here. Please update the app to go on shopping.`,
      ar: 'يتوفر إصدار جديد من التطبيق. يرجى تحديثه لمتابعة التسوق.',
    },
  },
  storeUrl: '',
  isConceptDisabled: { ios: false, android: false },
  decommissionDiscountText: {
    en: 'Enjoy 10% off your first order in our new app.',
    ar: 'استمتع بخصم 10% على أول طلب لك في تطبيقنا الجديد.',
  },
  isOmanSupported: { ios: true, android: true },
  configVersion: { ios: {}, android: {} },
  prodDefaultConfig: configurationAddress,
  uatDefaultConfig: configurationAddress,
});
