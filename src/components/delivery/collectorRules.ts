import { object, string } from 'yup';
import { I18nService } from '#/i18n/I18nService';
import type { Locale } from '#/i18n/Locale';
import { emailRule } from '../account/emailRule';
import { mobileNumberRule } from '../account/mobileNumberRule';
import { FormUtils } from '../forms/FormUtils';

export const collectorSchema = (locale: Locale) =>
  object({
    fullName: string()
      .trim()
      .matches(FormUtils.fullnameRegex, I18nService.t('myAccount:validateFullName'))
      .required(I18nService.t('myAccount:namePlaceholder')),
    email: emailRule(),
    mobileNo: mobileNumberRule(locale),
  });

/** A stored number comes with or without the plus and the dialling code. */
export function nationalNumber(stored: string, { isdCode, phoneNumberLength }: Locale): string {
  const number = stored.replace(/^\s*\+/, '').trim();
  const code = isdCode.replace('+', '');
  // An Indian number may itself begin with 91.
  const hasCode = number.startsWith(code) && number.length > phoneNumberLength;
  return hasCode ? number.slice(code.length).trim() : number;
}
