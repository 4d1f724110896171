import { ConfigHelper } from '#/config/ConfigHelper';
import type { ApiClientErrorDetails } from '#/http/ApiClientError';
import { HybrisErrorTypes } from '#/http/HybrisConstants';
import { displayPrice } from '#/i18n/displayPrice';
import { I18nService } from '#/i18n/I18nService';
import type { Price } from '#/models/Price';
import { CartIdStorage } from '#/storage/CartIdStorage';
import { CartUpdateType } from './CartUpdateType';
import { getPromotionContent } from './getPromotionContent';
import { applePayItems } from './summary/applePayItems';
import { deliveryTexts } from './summary/deliveryTexts';
import { scheduledDeliveryRows } from './summary/scheduledDeliveryRows';
import { summaryRows } from './summary/summaryRows';
import { undoStacks } from './undoStacks';

const { t } = I18nService;

const updateTypes = new Map<string, CartUpdateType>([
  ['cart.entries.missing', CartUpdateType.navigateToBasketPage],
  ['invalid.concept.entry.found', CartUpdateType.refreshBilling],
  ['vprt.slot.notavailable.error.message', CartUpdateType.navigateToShippingPage],
]);

/** The small decisions around a basket. It keeps no state. */
export const CartUtils = {
  ...CartIdStorage,
  ...undoStacks,
  ...summaryRows,
  ...applePayItems,
  ...deliveryTexts,
  ...scheduledDeliveryRows,
  getPromotionContent,

  /** Why a product could not be added; `threshold` is the most that one order may take of it, if above 0. */
  getCartError({ errors, errorType, message = '' }: ApiClientErrorDetails, threshold: number): string {
    if (!errors) return ConfigHelper.getApiErrorMessagesByError(message);
    const type = errorType ?? errors[0]?.type;
    if (type === HybrisErrorTypes.InsufficientStockError)
      return ConfigHelper.getApiErrorMessagesByError(type);
    if (type !== 'CommerceCartModificationError') return message;
    // `message` may already be the text for the shopper; the backend's own code lies in its list.
    if ([errors[0]?.message, message].includes('cart.threshold.breach'))
      return t('checkOut:cartThresholdMessage');
    return threshold > 0 ? t('checkOut:cartModificationError', { threshold }) : message;
  },
  getCartUpdateTypeForErrorCode: (code: string): CartUpdateType =>
    updateTypes.get(code) ?? CartUpdateType.default,

  isVoucherCardVisible: (
    total: Price | undefined,
    codes: readonly string[] | undefined,
    maxAllowed: number,
  ): boolean => (total?.value ?? 0) > 0 && (!codes || codes.length <= maxAllowed),

  getEmiPlanTitle: (tenureString: string, formattedPrice: string): string =>
    t('common:emiPlainTitle', { tenureString, formattedPrice }),
  getTotalEmiInterest: (emiTotal: number, price: number, currency: string): string =>
    displayPrice(currency, (emiTotal - price).toFixed(3)),

  getTabularHeadings: () => [
    { id: 1, title: t('checkOut:recommendations') },
    { id: 2, title: t('checkOut:savedFavourites') },
  ],
};
