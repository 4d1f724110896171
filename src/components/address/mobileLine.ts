import { I18nService } from '#/i18n/I18nService';
import { type Dialling, nationalNumber } from '../account/nationalNumber';

/** The line under a saved address. */
export const mobileLine = (phoneNumber: string, dialling: Dialling): string =>
  I18nService.t('myAccount:mobileNumberWithIsdCode', {
    isdCode: dialling.isdCode.replace('+', ''),
    number: nationalNumber(phoneNumber, dialling),
  });
