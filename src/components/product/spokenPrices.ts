import { displayPrice } from '#/i18n/displayPrice';
import { I18nService } from '#/i18n/I18nService';
import { hasPrice, isWasPriceShown, type PriceValue } from './isWasPriceShown';

/** A screen reader does not see that a price is struck through. */
export const spokenFormerPrice = (currency: string, price: PriceValue): string =>
  I18nService.t('common:wasPrice', { price: displayPrice(currency, String(price)) });

/** What a price tag tells. */
export const spokenPrices = (currency: string, price: PriceValue, wasPrice: PriceValue): string[] =>
  hasPrice(price)
    ? [
        displayPrice(currency, price),
        ...(isWasPriceShown(price, wasPrice) ? [spokenFormerPrice(currency, wasPrice)] : []),
      ]
    : [];
