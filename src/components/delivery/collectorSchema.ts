import { object } from 'yup';
import type { Locale } from '#/i18n/Locale';
import { emailRule } from '../account/emailRule';
import { fullNameRule } from '../account/fullNameRule';
import { mobileNumberRule } from '../account/mobileNumberRule';

/** A given e-mail address is not typed here. */
export const collectorSchema = (locale: Locale, typesEmail: boolean) =>
  object({
    fullName: fullNameRule(),
    ...(typesEmail && { email: emailRule() }),
    mobileNo: mobileNumberRule(locale),
  });
