import { string } from 'yup';
import { I18nService } from '#/i18n/I18nService';

/** Two digits each, or empty. */
export interface Birthday {
  readonly dateOfBirthDay: string;
  readonly dateOfBirthMonth: string;
}

/** A month needs its day. */
export const birthdayRules = ({ dateOfBirthMonth }: Birthday) => ({
  dateOfBirthDay: dateOfBirthMonth
    ? string().required(I18nService.t('myAccount:selectDayOfBirth'))
    : string(),
});

/** Day and month are sent together or not at all. */
export const wholeBirthday = ({ dateOfBirthDay, dateOfBirthMonth }: Birthday): Birthday | undefined =>
  dateOfBirthDay && dateOfBirthMonth ? { dateOfBirthDay, dateOfBirthMonth } : undefined;
