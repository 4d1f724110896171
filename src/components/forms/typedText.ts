import { StringUtils } from '#/utils/StringUtils';
import { FormUtils } from './FormUtils';
import { typedPhoneNumber } from './typedPhoneNumber';

export type InputType = 'default' | 'email' | 'number' | 'grouped-number' | 'password' | 'phone';

const numbers: Partial<Record<InputType, (text: string) => string>> = {
  number: StringUtils.digitsOf,
  phone: typedPhoneNumber,
  'grouped-number': (text) => FormUtils.formatGiftCardNumber(StringUtils.digitsOf(text)),
};

/** What a field of this kind holds of a text: numbers are their digits, all else is as it was typed. */
export const typedText = (text: string, inputType: InputType): string => numbers[inputType]?.(text) ?? text;
