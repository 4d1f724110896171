import { DisallowedInputCharacters } from './DisallowedInputCharacters';
import { FormUtils } from './FormUtils';
import { PhoneNumberUtils } from './PhoneNumberUtils';

export type InputType = 'default' | 'email' | 'number' | 'grouped-number' | 'password' | 'phone';

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** A first digit that no mobile number has becomes one that they have. */
function phoneNumber(digits: string): string {
  const [usual, ...others] = PhoneNumberUtils.getFirstDigitOfPhoneNumber();
  const first = digits.charAt(0);
  const isFine = !usual || !first || first === usual || others.includes(first);
  return isFine ? digits : usual + digits.slice(1);
}

const filters: Partial<Record<InputType, (text: string) => string>> = {
  number: digitsOf,
  phone: (text) => phoneNumber(digitsOf(text)),
  'grouped-number': FormUtils.formatGiftCardNumber,
  email: (text) => text.replace(DisallowedInputCharacters.email, ''),
};

/** What a field of this kind keeps of the text in it. */
export function typedText(text: string, inputType: InputType, disallowedCharacters?: RegExp): string {
  const kept = filters[inputType]?.(text) ?? text;
  return disallowedCharacters ? kept.replace(disallowedCharacters, '') : kept;
}
