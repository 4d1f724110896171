import { object } from 'yup';
import { type Birthday, birthdayRules, wholeBirthday } from '#/components/account/Birthday';
import { mobileNumberRule } from '#/components/account/mobileNumberRule';
import { nationalNumber } from '#/components/account/nationalNumber';
import { passwordCharacters } from '#/components/account/newPasswordRule';
import { FormUtils } from '#/components/forms/FormUtils';
import type { Order } from '#/features/order/models/Order';
import { I18nService } from '#/i18n/I18nService';
import type { Locale } from '#/i18n/Locale';

const { t } = I18nService;

interface GuestAccount extends Birthday {
  readonly password: string;
  readonly mobileNumber: string;
}

/** What is collected may have the store's address: it names nobody, and its number is the store's. */
const buyerOf = ({ deliveryAddress: { firstName, phoneNumber }, user }: Order) =>
  firstName.trim() ? { name: firstName, phoneNumber } : { name: user.name, phoneNumber: '' };

/** It starts with the number that the order goes to. */
export function newGuestAccount(order: Order, locale: Locale): GuestAccount {
  const mobileNumber = nationalNumber(buyerOf(order).phoneNumber, locale);
  return { password: '', mobileNumber, dateOfBirthDay: '', dateOfBirthMonth: '' };
}

/** The last failing rule of a field tells its message. India's form has no number, so none can block it. */
export const validateGuestAccount = (locale: Locale) =>
  FormUtils.validate((values: GuestAccount) =>
    object({
      password: passwordCharacters(locale).required(t('myAccount:validPassword')),
      ...(locale.isRegionGCC && {
        mobileNumber: mobileNumberRule(locale).required(t('myAccount:validateNumber')),
        ...birthdayRules(values),
      }),
    }),
  );

/** What the backend makes the account from; it finds the order by its guid. */
export function guestRegistration(values: GuestAccount, order: Order, locale: Locale) {
  const [firstName, ...otherNames] = buyerOf(order).name.trim().split(/\s+/);
  return {
    login: order.emailId,
    firstName,
    lastName: otherNames.join(' '),
    password: values.password,
    orderCode: order.guid,
    subscribeNewsLetter: false,
    ...(locale.isRegionGCC && {
      mobileNumber: locale.isdCode + values.mobileNumber,
      ...wholeBirthday(values),
    }),
  };
}
