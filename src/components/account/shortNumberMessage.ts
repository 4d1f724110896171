import { I18nService } from '#/i18n/I18nService';
import type { Locale } from '#/i18n/Locale';

/** Tells how many digits the country's mobile numbers have. */
export function shortNumberMessage({ phoneNumberLength }: Locale): string {
  if (phoneNumberLength === 10) return I18nService.t('myAccount:validate10DigitNumber');
  return I18nService.t(
    phoneNumberLength === 9 ? 'myAccount:validate9DigitNumber' : 'myAccount:validate8DigitNumber',
  );
}
