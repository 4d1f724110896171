import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { isolatedRanges } from '#/i18n/isolatedRanges';
import { ConceptUtils } from '#/theme/ConceptUtils';

const { t } = I18nService;

const countriesWithExpress = ['ae', 'bh', 'eg', 'in', 'kw', 'om', 'qa', 'sa'];
const businessDaysMark = 'prefix.standard';
const daysPlace = 'deliveryDays';

export const isSameDayType = (deliveryType: string) => deliveryType.includes('sameday-shipping');

/** How ways of delivery and their estimates are worded. */
export const deliveryTexts = {
  getConfigDeliveryEstimate: (): string => ConfigHelper.getDeliveryEstimate(),
  shouldOverrideDeliveryProposition: (): boolean => ConfigHelper.shouldOverrideDeliveryProposition(),
  isGCCOrder: (): boolean => ConfigHelper.getRegion().toLowerCase() !== 'in',

  /** The backend's estimate, unless it gave none or the configured one overrules it. */
  estimateInForce: (estimate: string): string =>
    estimate && !deliveryTexts.shouldOverrideDeliveryProposition()
      ? estimate
      : deliveryTexts.getConfigDeliveryEstimate(),

  /** Some estimates come as codes. */
  getPrefixDeliveryEstimate(estimate = ''): string {
    if (estimate.includes('nextday')) return ConfigHelper.getNextDayDeliveryEstimate();
    if (estimate.includes('twoday')) return ConfigHelper.getTwoDaysDeliveryEstimate();
    if (estimate.includes(businessDaysMark))
      return t('checkOut:genericBusinessDays', { estimate: estimate.replace(businessDaysMark, '') });
    // The text of the "fourday" code is a whole sentence; this one names the same days.
    const key = estimate.includes('fourday') ? 'torvane.non.karvel.twoday.delivery.message' : estimate;
    return isolatedRanges(ConfigHelper.getGlobalMessage(key)) || estimate;
  },
  /** For the middle of a sentence. Some estimates are a bare "3-5". */
  withBusinessDays: (estimate: string): string =>
    /^\s*\d[\d\s-]*$/.test(estimate)
      ? t('checkOut:genericBusinessDays', { estimate }).replace(/\.$/, '')
      : estimate,

  /** What stands under the name of the standard speed. */
  standardSpeedNote(estimate: string): string {
    const days = deliveryTexts.withBusinessDays(deliveryTexts.getPrefixDeliveryEstimate(estimate));
    if (estimate.includes('twoday')) return t('checkOut:prefixDelivered') + days;
    // "Next business day" is a promise by itself.
    if (!/^\u2068?\d/.test(days)) return days;
    // In Arabic the configured sentence names the days as well.
    return ConfigHelper.getStandardDescription()
      .replace(`${daysPlace} ${t('checkOut:businessDays')}`, daysPlace)
      .replace(daysPlace, days);
  },

  /** The estimate is that of the standard delivery. The configured one is a bare "2-4". */
  estimateNote(estimate?: string, isSameDay = false): string {
    if (isSameDay) return '';
    const note = deliveryTexts.getPrefixDeliveryEstimate(estimate);
    return deliveryTexts.shouldOverrideDeliveryProposition() ? deliveryTexts.withBusinessDays(note) : note;
  },

  getGroundShippingString: (isSameDay = false): string =>
    t(isSameDay ? 'myAccount:sameDayDelivery' : 'checkOut:groundShipping'),
  trimChargedConcept: (code: string): string =>
    code.replaceAll(code.includes('-RBD') ? '-RBD' : 'NON_RBD', ''),
  getFreeString: (concept: string): string =>
    t('checkOut:freeString', { conceptName: ConceptUtils.getConceptName(concept) }).trim(),

  getTitleString(deliveryType: string, chargedConcept: string): string {
    if (isSameDayType(deliveryType)) return t('myAccount:sameDayDelivery');
    const country = ConfigHelper.getCountryCode();
    if (!deliveryType || !countriesWithExpress.includes(country)) return '';
    return deliveryType.startsWith(`torvane-${country}-express`)
      ? t('checkOut:vprtShippingExpress')
      : deliveryTexts.getFreeString(deliveryTexts.trimChargedConcept(chargedConcept));
  },
};
