import { string } from 'yup';
import { I18nService } from '#/i18n/I18nService';
import type { Locale } from '#/i18n/Locale';
import { DisallowedInputCharacters } from '../forms/DisallowedInputCharacters';
import { holdsNone } from '../forms/holdsNone';

/** What a password may hold in the shopper's country, whatever its length. */
export const passwordCharacters = (locale: Locale) =>
  holdsNone(string(), DisallowedInputCharacters[locale.isRegionGCC ? 'password' : 'passwordIN']);

export const newPasswordRule = (locale: Locale) =>
  passwordCharacters(locale)
    .required(I18nService.t('myAccount:requiredPasswordMessage'))
    .min(6, I18nService.t('myAccount:minLengthPasswordMessage'));
