import { object, string } from 'yup';
import { emailRule } from '#/components/account/emailRule';
import { fullNameRule } from '#/components/account/fullNameRule';
import { mobileNumberRule } from '#/components/account/mobileNumberRule';
import { I18nService } from '#/i18n/I18nService';
import type { Locale } from '#/i18n/Locale';

const { t } = I18nService;

const fullName = () => fullNameRule(t('common:validateFullName'));

/** What the two forms of a purchase accept. */
export const giftCardRules = {
  recipient: () =>
    object({
      fullName: fullName(),
      emailAddress: emailRule(),
      chooseAnAmount: string().required(t('giftCard:requiredAmountMessage')),
    }),
  /** An account's e-mail address is not typed here. India asks for no number, but takes no wrong one. */
  sender: ({ mobileNumber }: { mobileNumber: string }, locale: Locale, typesEmail: boolean) =>
    object({
      fullName: fullName(),
      ...(typesEmail && { emailAddress: emailRule() }),
      ...((locale.isRegionGCC || mobileNumber) && { mobileNumber: mobileNumberRule(locale) }),
    }),
};
