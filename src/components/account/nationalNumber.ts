import type { Locale } from '#/i18n/Locale';

export type Dialling = Pick<Locale, 'isdCode' | 'phoneNumberLength'>;

/** A stored number comes with or without the plus and the dialling code. */
export function nationalNumber(stored: string, { isdCode, phoneNumberLength }: Dialling): string {
  const number = stored.replace(/^\s*\+/, '').trim();
  const code = isdCode.replace('+', '');
  // An Indian number may itself begin with 91.
  const hasCode = number.startsWith(code) && number.length > phoneNumberLength;
  return hasCode ? number.slice(code.length).trim() : number;
}
