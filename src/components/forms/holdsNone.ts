import type { StringSchema } from 'yup';
import { I18nService } from '#/i18n/I18nService';

const found = (text: string, pattern: RegExp) =>
  Array.from(text).filter((character) => character.search(pattern) >= 0);

/** Adds to a field's rules that nothing in its text matches the pattern. The message names what does. */
export const holdsNone = <S extends StringSchema>(rule: S, pattern: RegExp): S =>
  rule.test(
    'characters',
    ({ value }: { value: string }) =>
      I18nService.t('myAccount:refusedCharacters', {
        characters: [...new Set(found(value, pattern))].join(' '),
      }),
    (text) => found(text ?? '', pattern).length === 0,
  ) as S;
