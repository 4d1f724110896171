import { LocalizedDeliveryTexts } from '#/features/payment/LocalizedDeliveryTexts';
import { displayPrice } from '#/i18n/displayPrice';
import { leftToRight } from '#/i18n/leftToRight';
import type { OrderSubTotalSummary } from '#/models/OrderSubTotalSummary';

interface Reader {
  readonly language: string;
  readonly currency: string;
  readonly deliveryMode?: string;
}

function valueText({ title, value, priceValue }: OrderSubTotalSummary, { currency }: Reader): string {
  if (!priceValue || title?.includes('USD')) return value;
  // In Arabic the title does not say "USD".
  if (value.startsWith('$')) return leftToRight(value);
  const sign = value.includes('-') ? '- ' : '';
  return sign + displayPrice(currency, priceValue);
}

const daysOfDelivery = /business days|أيام عمل|يومي? عمل/i;
const namesPickup = /pick ?up|استلام/i;

function descriptionText(text: string, { language, deliveryMode }: Reader): string {
  if (text.length < 2) return '';
  // What the shopper collects is not delivered in so many days, but may be there to collect in so many.
  if (deliveryMode === 'pickup' && daysOfDelivery.test(text) && !namesPickup.test(text)) return '';
  return /business days/i.test(text)
    ? LocalizedDeliveryTexts.getLocalizedDescriptionForNonVPRT(text, language)
    : LocalizedDeliveryTexts.getLocalizedDescriptionForVPRT(text, language);
}

/** What a row of an order's summary says to this shopper. */
export const summaryTexts = (row: OrderSubTotalSummary, reader: Reader) => ({
  title: LocalizedDeliveryTexts.getLocalizedTitleForVPRT(row.title ?? '', reader.language),
  description: descriptionText(row.description ?? '', reader),
  value: valueText(row, reader),
});
