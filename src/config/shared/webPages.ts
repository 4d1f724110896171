import type { Brand } from '../brands';
import type { CountryCode } from '../countryFacts';
import { contentOrigin, helpOrigin } from '../deployment';
import { byLanguage } from './byLanguage';

/** The web page that a slot named "staticWebContent-1" shows. */
export const noticePage = (code: string, country: string) => ({
  'staticWebContent-1': byLanguage(
    (l) => `${contentOrigin}/ds/flash_timer/COVID-19-${code}-${country}-${l}-2020-05-04.html`,
  ),
});

export const returnPolicy = (brand: Brand, country: CountryCode, folder: string) =>
  byLanguage((l) => `${helpOrigin(brand, country)}/${l}/support/solutions/folders/${folder}`);

export const helpCentre = (brand: Brand, country: CountryCode) =>
  byLanguage((l) => `${helpOrigin(brand, country)}/${l}/support/home`);
