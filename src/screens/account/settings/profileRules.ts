import { object, string } from 'yup';
import { birthdayRules } from '#/components/account/Birthday';
import { mobileNumberRule } from '#/components/account/mobileNumberRule';
import { nationalNumber } from '#/components/account/nationalNumber';
import { DisallowedInputCharacters } from '#/components/forms/DisallowedInputCharacters';
import { holdsNone } from '#/components/forms/holdsNone';
import { lineRule } from '#/components/forms/lineRule';
import { COUNTRIES } from '#/config/countryFacts';
import { I18nService } from '#/i18n/I18nService';
import type { Locale } from '#/i18n/Locale';
import type { Profile } from '#/models/Profile';

const { t } = I18nService;

/** The stored number as the form shows it: a dialling code, and the digits after it. */
export function splitMobileNumber({ mobileNumber }: Profile, locale: Locale) {
  const isForeign = mobileNumber.startsWith('+') && !mobileNumber.startsWith(locale.isdCode);
  if (!isForeign) return { isdCode: locale.isdCode, mobileNo: nationalNumber(mobileNumber, locale) };
  const known = Object.values(COUNTRIES).find(({ isdCode }) => mobileNumber.startsWith(isdCode));
  const isdCode = known?.isdCode ?? mobileNumber.slice(0, 4);
  return { isdCode, mobileNo: mobileNumber.slice(isdCode.length) };
}

export function isMobileNumberLocked(profile: Profile, locale: Locale, canLoyaltyFollow: boolean): boolean {
  const { mobileNumber, isUserBlockedForOtpRequest, loyaltyCardNumber } = profile;
  const isForeign = mobileNumber !== '' && !`+${mobileNumber}`.includes(locale.isdCode);
  return isUserBlockedForOtpRequest || isForeign || (!canLoyaltyFollow && loyaltyCardNumber !== '');
}

export const initialProfileValues = (profile: Profile, locale: Locale) => ({
  firstName: profile.firstName,
  lastName: profile.lastName,
  email: profile.displayUid,
  gender: profile.gender,
  ...splitMobileNumber(profile, locale),
  dateOfBirthDay: profile.dateOfBirthDay,
  dateOfBirthMonth: profile.dateOfBirthMonth,
});

export type ProfileValues = ReturnType<typeof initialProfileValues>;

const nameRule = (whenEmpty: string) =>
  holdsNone(lineRule(), DisallowedInputCharacters.fullName).required(whenEmpty);

/** The rules of the profile form. Their order counts: a field tells its last failing one. */
export const getFormSchema = (values: ProfileValues, locale: Locale, isNumberChecked: boolean) =>
  object({
    firstName: nameRule(t('common:errorFirstName')),
    lastName: nameRule(t('common:errorLastName')),
    gender: string().required(t('myAccount:errorGender')),
    ...(locale.isRegionGCC && birthdayRules(values)),
    ...(locale.isRegionGCC && isNumberChecked && { mobileNo: mobileNumberRule(locale) }),
  });
