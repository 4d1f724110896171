import { object, string } from 'yup';
import { type Birthday, birthdayRules, wholeBirthday } from '#/components/account/Birthday';
import { nationalNumber } from '#/components/account/nationalNumber';
import { passwordCharacters } from '#/components/account/newPasswordRule';
import { shortNumberMessage } from '#/components/account/shortNumberMessage';
import { FormUtils } from '#/components/forms/FormUtils';
import { COUNTRY, countryFacts } from '#/config/countryFacts';
import type { Order } from '#/features/order/models/Order';
import { I18nService } from '#/i18n/I18nService';
import type { Locale } from '#/i18n/Locale';

const { t } = I18nService;

interface GuestAccount extends Birthday {
  readonly password: string;
  readonly mobileNumber: string;
}

/** It starts with the number that the order goes to. */
export function newGuestAccount({ deliveryAddress }: Order, locale: Locale): GuestAccount {
  const mobileNumber = nationalNumber(deliveryAddress.phoneNumber, locale);
  return { password: '', mobileNumber, dateOfBirthDay: '', dateOfBirthMonth: '' };
}

function wrongDigitsMessage({ isCountryUAEKSA, country }: Locale): string {
  if (isCountryUAEKSA) return t('myAccount:validateNumericValue');
  return t(country === COUNTRY.QA ? 'myAccount:invalidQatarNumber' : 'myAccount:validate8DigitPhoneNumber');
}

const mobileRule = (locale: Locale) =>
  string()
    .matches(countryFacts(locale.country).phonePattern, wrongDigitsMessage(locale))
    .matches(/^(?!0)/, t('myAccount:validateNumberWithoutZero'))
    .min(locale.phoneNumberLength, shortNumberMessage(locale))
    .required(t('myAccount:validateNumber'));

/** The last failing rule of a field tells its message. India's form has no number, so none can block it. */
export const validateGuestAccount = (locale: Locale) =>
  FormUtils.validate((values: GuestAccount) =>
    object({
      password: passwordCharacters(locale).required(t('myAccount:validPassword')),
      ...(locale.isRegionGCC && { mobileNumber: mobileRule(locale), ...birthdayRules(values) }),
    }),
  );

/** What the backend makes the account from; it finds the order by its guid. */
export function guestRegistration(values: GuestAccount, order: Order, locale: Locale) {
  const [firstName, lastName = ''] = order.deliveryAddress.firstName.trim().split(/\s+/);
  return {
    login: order.emailId,
    firstName,
    lastName,
    password: values.password,
    orderCode: order.guid,
    subscribeNewsLetter: false,
    ...(locale.isRegionGCC && {
      mobileNumber: locale.isdCode + values.mobileNumber,
      ...wholeBirthday(values),
    }),
  };
}
