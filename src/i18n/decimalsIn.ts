import { ConfigHelper } from '#/config/ConfigHelper';
import { countryFacts } from '#/config/countryFacts';
import { decimalsOf } from '#/utils/decimalsOf';

/** The decimals of an amount whose currency is named as on the page: Arabic has another name for the shop's own. */
export function decimalsIn(currency: string): 2 | 3 {
  const isOwn = currency === ConfigHelper.getLocalisedCurrencyCode();
  return decimalsOf(isOwn ? countryFacts(ConfigHelper.getCountryCode()).currency : currency);
}
