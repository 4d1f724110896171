import { ConfigHelper } from '#/config/ConfigHelper';
import { countryFacts } from '#/config/countryFacts';
import { decimalsOf } from '#/utils/decimalsOf';
import { StringUtils } from '#/utils/StringUtils';

/** "12", "1,299.50" or, in dinars, "12.500". What is more than a number, such as "10-20", stays as it is. */
export function displayAmount(currency: string, amount: number | string): string {
  if (!/^\d+(,\d{3})*(\.\d+)?$/.test(String(amount))) return String(amount);
  // An Arabic page calls the shop's own currency by another name.
  const isOwn = currency === ConfigHelper.getLocalisedCurrencyCode();
  const code = isOwn ? countryFacts(ConfigHelper.getCountryCode()).currency : currency;
  const bare = String(amount).replaceAll(',', '');
  return StringUtils.priceValidator(StringUtils.numberWithCommas(bare, decimalsOf(code)));
}
