import { ConfigHelper } from '#/config/ConfigHelper';
import { countryFacts } from '#/config/countryFacts';
import { decimalsOf } from '#/utils/decimalsOf';
import { StringUtils } from '#/utils/StringUtils';

/** "12", "12.50" or, in dinars, "12.500". What is more than a bare number has been written already. */
export function displayAmount(currency: string, amount: number | string): string {
  if (!/^\d+(\.\d+)?$/.test(String(amount))) return String(amount);
  // An Arabic page calls the shop's own currency by another name.
  const isOwn = currency === ConfigHelper.getLocalisedCurrencyCode();
  const code = isOwn ? countryFacts(ConfigHelper.getCountryCode()).currency : currency;
  return StringUtils.priceValidator(Number(amount).toFixed(decimalsOf(code)));
}
