import type { OrderSubTotalSummary } from '#/models/OrderSubTotalSummary';

/** A price as the backend writes it. */
export const aed = (value: number) => ({
  currencyIso: 'AED',
  formattedValue: `AED ${value.toFixed(2)}`,
  priceType: 'BUY',
  value,
});

/** A line of a basket or an order. */
export const line = (code: string, concept = 'nimbra', more: object = {}) => ({
  product: { code, concept: { code: concept }, stock: { stockLevel: 4 } },
  ...more,
});

/** A summary as the shopper reads it. */
export const readRows = (rows: readonly OrderSubTotalSummary[] = []) =>
  rows.map(({ title, value, description }) => [title.trim(), value, description].filter(Boolean).join(' | '));
