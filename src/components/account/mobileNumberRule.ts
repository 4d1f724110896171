import { string } from 'yup';
import { I18nService } from '#/i18n/I18nService';
import type { Locale } from '#/i18n/Locale';
import { FormUtils } from '../forms/FormUtils';
import { PhoneNumberUtils } from '../forms/PhoneNumberUtils';
import { shortNumberMessage } from './shortNumberMessage';

/** A mobile number of the shopper's country, without its dialling code. */
export function mobileNumberRule(locale: Locale) {
  const given = string().required(I18nService.t('myAccount:validateNumber'));
  const invalidKey = locale.isRegionGCC
    ? PhoneNumberUtils.getInvalidPhoneNumberKey()
    : 'myAccount:errorValidNumber';
  const wellFormed = locale.isCountryUAEKSA
    ? given
    : given
        .matches(PhoneNumberUtils.getPhoneNumberRegex(), I18nService.t(invalidKey))
        .matches(FormUtils.numberRegex, I18nService.t('myAccount:validateNumberWithoutZero'));
  return wellFormed.length(locale.phoneNumberLength, shortNumberMessage(locale));
}
