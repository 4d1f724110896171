import { StringUtils } from '#/utils/StringUtils';

/** A digit or the empty text for each box. */
export type Code = readonly string[];

export const emptyCode = (length: number): Code => Array.from({ length }, () => '');

/**
 * The code once the box at `index` reports this text, and the box to go on in. A pasted code fills them all.
 * While another box is `awaited`, the focus has yet to get there: what is typed is meant for that one.
 */
export function typedCode(
  code: Code,
  index: number,
  text: string,
  awaited = index,
): { code: Code; focus: number } {
  const digits = StringUtils.digitsOf(text);
  const isWhole = digits.length === code.length;
  if (awaited !== index && digits !== '' && !isWhole) return typedCode(code, awaited, digits.slice(-1));
  // A box that held a digit reports the old one beside the new.
  const typed = isWhole || digits.length === 1 ? digits : digits.replace(code[index], '');
  const start = typed.length >= code.length ? 0 : index;
  return {
    code: code.map((old, box) => typed[box - start] ?? (box === index && text === '' ? '' : old)),
    focus: Math.min(start + typed.length, code.length - 1),
  };
}

/** The code after a Backspace in the box at `index`: an empty box gives it on to the one before. */
export function erasedCode(code: Code, index: number): { code: Code; focus: number } {
  const focus = code[index] === '' ? Math.max(index - 1, 0) : index;
  return { code: code.map((digit, box) => (box === focus ? '' : digit)), focus };
}
