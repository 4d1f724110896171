import type { Locale } from '#/i18n/Locale';

export type Dialling = Pick<Locale, 'isdCode' | 'phoneNumberLength'>;

/**
 * A stored number comes with or without the plus and the dialling code. One of another country keeps its plus: without
 * it, it could pass as a number of this one.
 */
export function nationalNumber(stored: string, { isdCode, phoneNumberLength }: Dialling): string {
  const number = stored.trim();
  const digits = number.replace(/^\+\s*/, '');
  const code = isdCode.replace('+', '');
  // An Indian number may itself begin with 91.
  const hasCode = digits.startsWith(code) && digits.length > phoneNumberLength;
  return hasCode ? digits.slice(code.length).trim() : number;
}
