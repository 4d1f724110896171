import { ConfigHelper } from '#/config/ConfigHelper';
import { countryFacts } from '#/config/countryFacts';
import { I18nService } from './I18nService';

/** The backend writes "SAR 25" in every language; an Arabic page names the shop's own currency in Arabic. */
export function localisedPrice(written: string): string {
  if (!I18nService.isRTL) return written;
  const [, code, value] = /^([A-Z]{3})\s(\S+)\s*$/.exec(written) ?? [];
  if (code !== countryFacts(ConfigHelper.getCountryCode()).currency) return written;
  return I18nService.t('common:displayPrice', { currency: ConfigHelper.getLocalisedCurrencyCode(), value });
}
