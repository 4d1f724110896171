import { string } from 'yup';
import { I18nService } from '#/i18n/I18nService';
import type { Locale } from '#/i18n/Locale';
import { PhoneNumberUtils } from '../forms/PhoneNumberUtils';
import { shortNumberMessage } from './shortNumberMessage';

/** A mobile number of the shopper's country, without its dialling code. The last failing rule tells its message. */
export function mobileNumberRule(locale: Locale) {
  const invalid = I18nService.t(
    locale.isRegionGCC ? PhoneNumberUtils.getInvalidPhoneNumberKey() : 'myAccount:errorValidNumber',
  );
  return string()
    .required(I18nService.t('myAccount:validateNumber'))
    .test('beginning', invalid, (number) => !number || PhoneNumberUtils.mayBeginLike(number))
    .matches(/^(?!0)/, I18nService.t('myAccount:validateNumberWithoutZero'))
    .length(locale.phoneNumberLength, shortNumberMessage(locale))
    .matches(/^(?!\+)/, invalid);
}
