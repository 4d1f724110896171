import { I18nService } from '#/i18n/I18nService';
import { DisallowedInputCharacters } from '../forms/DisallowedInputCharacters';
import { FormUtils } from '../forms/FormUtils';
import { holdsNone } from '../forms/holdsNone';
import { lineRule } from '../forms/lineRule';

const { t } = I18nService;

/** Two names or more. `whenShort` tells that one of them is missing. */
export const fullNameRule = (whenShort = t('myAccount:validateFullName')) =>
  holdsNone(
    lineRule()
      .transform((name: unknown) => (typeof name === 'string' ? name.replace(/\s+/g, ' ') : name))
      .matches(FormUtils.fullnameRegex, whenShort),
    DisallowedInputCharacters.fullName,
  ).required(t('myAccount:namePlaceholder'));
