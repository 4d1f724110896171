import { StringUtils } from './StringUtils';

/** أ, إ and آ as ا, ة as ه, ى as ي: people write the same name with either. */
const plain: Readonly<Record<string, string>> = { أ: 'ا', إ: 'ا', آ: 'ا', ة: 'ه', ى: 'ي' };

const withPlainLetters = (text: string): string =>
  text.replace(/[أإآةى]/g, (letter) => plain[letter] ?? letter);

const sought = (text: string): string =>
  StringUtils.withLatinDigits(withPlainLetters(text.toLowerCase())).replace(/\s/g, '');

export const arabicLetters = {
  withPlainLetters,
  /** Whether a name holds what was typed to find it, whatever the blanks and the digits' script in either. */
  isFound: (name: string, typed: string): boolean => sought(name).includes(sought(typed)),
};
