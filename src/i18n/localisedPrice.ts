import { ConfigHelper } from '#/config/ConfigHelper';
import { countryFacts } from '#/config/countryFacts';
import { displayPrice } from './displayPrice';
import { I18nService } from './I18nService';
import { currencySymbols } from './Locale';

/** The backend writes "SAR 25" everywhere; a page has the shop's own currency in Arabic, or as its sign. */
export function localisedPrice(written: string): string {
  const [, code, value] = /^([A-Z]{3})\s(\S+)\s*$/.exec(written) ?? [];
  if (!code || !value || code !== countryFacts(ConfigHelper.getCountryCode()).currency) return written;
  const currency = I18nService.isRTL ? ConfigHelper.getLocalisedCurrencyCode() : code;
  return displayPrice(currencySymbols[currency] ?? currency, value);
}
