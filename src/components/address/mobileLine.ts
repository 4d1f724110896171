import { I18nService } from '#/i18n/I18nService';
import { type Dialling, nationalNumber } from '../account/nationalNumber';

/** The line under a saved address. A number of another country stands there under its own code. */
export function mobileLine(phoneNumber: string, dialling: Dialling): string {
  const national = nationalNumber(phoneNumber, dialling);
  const [isdCode, number] = national.startsWith('+') ? [national, ''] : [dialling.isdCode, national];
  return I18nService.t('myAccount:mobileNumberWithIsdCode', { isdCode: isdCode.replace('+', ''), number });
}
