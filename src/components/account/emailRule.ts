import { I18nService } from '#/i18n/I18nService';
import { DisallowedInputCharacters } from '../forms/DisallowedInputCharacters';
import { holdsNone } from '../forms/holdsNone';
import { lineRule } from '../forms/lineRule';

const { t } = I18nService;

export const emailRule = (
  whenInvalid = t('myAccount:validEmailMessage'),
  whenEmpty = t('myAccount:requiredEmailMessage'),
) =>
  holdsNone(
    lineRule().email(whenInvalid).matches(/@.*\./, { message: whenInvalid, excludeEmptyString: true }),
    DisallowedInputCharacters.email,
  ).required(whenEmpty);
