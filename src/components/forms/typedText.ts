import { StringUtils } from '#/utils/StringUtils';
import { DisallowedInputCharacters } from './DisallowedInputCharacters';
import { FormUtils } from './FormUtils';
import { typedPhoneNumber } from './typedPhoneNumber';

export type InputType = 'default' | 'email' | 'number' | 'grouped-number' | 'password' | 'phone';

interface Field {
  readonly disallowedCharacters?: RegExp;
  /** What the field held before this change. */
  readonly before?: string;
  /** Of a phone number. */
  readonly maxLength?: number;
}

const filters: Partial<Record<InputType, (text: string, field: Field) => string>> = {
  number: StringUtils.digitsOf,
  phone: (text, { before = '', maxLength }) => typedPhoneNumber(text, before, maxLength),
  'grouped-number': (text) => FormUtils.formatGiftCardNumber(StringUtils.withLatinDigits(text)),
  email: (text) => text.replace(DisallowedInputCharacters.email, ''),
};

/** What a field of this kind keeps of the text in it. */
export function typedText(text: string, inputType: InputType, field: Field = {}): string {
  const kept = filters[inputType]?.(text, field) ?? text;
  const { disallowedCharacters } = field;
  return disallowedCharacters
    ? StringUtils.withPlainCharacters(kept).replace(disallowedCharacters, '')
    : kept;
}
