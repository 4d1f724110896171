import { countries } from './data/countries';

const withDigits = (digits: number) =>
  new Intl.NumberFormat('en-US', { minimumFractionDigits: digits, maximumFractionDigits: digits });
const written: Readonly<Record<number, Intl.NumberFormat>> = { 2: withDigits(2), 3: withDigits(3) };

/** An amount in the country's currency, as the commerce backend writes it. */
export function price(country: string, value: number) {
  const { isocode, digits } = countries[country].currency;
  return {
    currencyIso: isocode,
    value: Number(value.toFixed(digits)),
    formattedValue: `${isocode} ${written[digits].format(value)}`,
    priceType: 'BUY',
  };
}

/** About what the given number of dirhams is worth in the country's money. Where it has fils, prices have some. */
export function localAmount(country: string, dirhams: number): number {
  const rate = { sa: 1, qa: 1, bh: 0.125, kw: 0.125, om: 0.125, eg: 10, in: 20 }[country] ?? 1;
  return Math.round(dirhams * rate * 1000) / 1000;
}
