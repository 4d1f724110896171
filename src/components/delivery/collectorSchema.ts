import { object } from 'yup';
import type { Locale } from '#/i18n/Locale';
import { emailRule } from '../account/emailRule';
import { fullNameRule } from '../account/fullNameRule';
import { mobileNumberRule } from '../account/mobileNumberRule';

export const collectorSchema = (locale: Locale) =>
  object({
    fullName: fullNameRule(),
    email: emailRule(),
    mobileNo: mobileNumberRule(locale),
  });
