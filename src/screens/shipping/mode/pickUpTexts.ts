import { ConfigHelper } from '#/config/ConfigHelper';
import type { CollectionPointPartnerDetails } from '#/features/shipping/models/CollectionPointPartnerDetails';
import type { ShippingDetails } from '#/features/shipping/models/ShippingDetails';
import { displayAmount } from '#/i18n/displayAmount';
import { displayPrice } from '#/i18n/displayPrice';
import { I18nService } from '#/i18n/I18nService';
import { isolatedRanges } from '#/i18n/isolatedRanges';
import { stationCharge } from '../pickUp/stationCharge';
import { type CollectionPlace, isBrandStore } from './CollectionPlace';

const { t } = I18nService;

const withStationCount = (text: string) => text.replace('400', ConfigHelper.fodelStationsCount() || '400');
const freeFrom = (amount: number, currency: string) =>
  `${t('fodel:freeInText')} ${displayPrice(currency, `${displayAmount(currency, amount)}+`)}`;
const surcharge = (value: number, currency: string) =>
  value > 0 ? `+${displayPrice(currency, value)}` : t('fodel:freeText');

/** What the shipping step says of pickup points. */
export const pickUpTexts = {
  withStationCount,
  freeFrom,
  stations: (takesCash: boolean) =>
    withStationCount(t(takesCash ? 'fodel:fodelStationsMessageWithCOD' : 'fodel:fodelStationsMessage')),
  tabCost(partner: CollectionPointPartnerDetails, currency: string): string {
    const cost = partner.collectionDeliveryCost?.value ?? 0;
    const threshold = partner.freeDeliveryThreshold?.value ?? 0;
    return cost > 0 && threshold > 0 ? freeFrom(threshold, currency) : surcharge(cost, currency);
  },
  pointCost: (point: CollectionPlace, page: ShippingDetails, currency: string) =>
    surcharge(isBrandStore(point) ? 0 : (stationCharge(page)?.value ?? 0), currency),
  estimate: (key: string) =>
    isolatedRanges(ConfigHelper.getGlobalMessage(key) || t('fodel:pickupInBusinessDays')),
};
