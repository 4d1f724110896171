import { string } from 'yup';
import { I18nService } from '#/i18n/I18nService';
import type { Locale } from '#/i18n/Locale';
import { shortNumberMessage } from '../account/shortNumberMessage';
import { FormUtils } from '../forms/FormUtils';
import { PhoneNumberUtils } from '../forms/PhoneNumberUtils';

/** A number that a code can be sent to. The last failing rule tells its message. */
export const codeNumberRule = (locale: Locale) =>
  string()
    .min(locale.phoneNumberLength, shortNumberMessage(locale))
    .matches(
      PhoneNumberUtils.getPhoneNumberRegex(),
      I18nService.t('myAccount:invalidLoyaltyMobileNumberMessage'),
    )
    .matches(FormUtils.numberRegex, I18nService.t('myAccount:validateNumberWithoutZero'))
    .required(I18nService.t('myAccount:validateNumber'));
