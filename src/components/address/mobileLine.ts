import { I18nService } from '#/i18n/I18nService';

/** The line under a saved address. The dialling code's digits may well stand inside a number, too. */
export function mobileLine(phoneNumber: string, isdCode: string): string {
  const code = isdCode.replace('+', '');
  const digits = phoneNumber.replace('+', '');
  const number = digits.startsWith(code) ? digits.slice(code.length) : digits;
  return I18nService.t('myAccount:mobileNumberWithIsdCode', { isdCode: code, number });
}
