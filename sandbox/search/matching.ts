/** Without case, accents, Arabic vowel marks and hamzas, and with one form of the letters that are mixed up. */
const plain = (text: string): string =>
  text
    .toLowerCase()
    .normalize('NFKD')
    .replace(/[\p{M}\u0640'’]/gu, '')
    .replaceAll('ى', 'ي')
    .replaceAll('ة', 'ه')
    .replace(/[٠-٩]/g, (digit) => String(digit.charCodeAt(0) - 0x660));

/** Without the Arabic article and the English plural. */
const stem = (word: string): string =>
  word
    .replace(/^ال(?=..)/, '')
    .replace(/(?<=..)ies$/, 'y')
    .replace(/(?<=ss|ch|sh|x)es$|(?<=..[^s])s$/, '');

const piecesOf = (text: string): string[] => plain(text).match(/[\p{L}\p{N}]+/gu) ?? [];

/** The words that find a text: each as written and as its stem, and "t-shirt" as "tshirt" too. */
export function wordsOf(text: string): string[] {
  const words = [...piecesOf(text), ...piecesOf(text.replaceAll('-', ''))];
  return [...new Set([...words, ...words.map(stem)])];
}

/** A letter wrong, missing, added, or swapped with the next. */
function isOneTypoApart(a: string, b: string): boolean {
  let at = 0;
  while (at < a.length && a[at] === b[at]) at++;
  const [restA, restB] = [a.slice(at + 1), b.slice(at + 1)];
  const isSwap = a[at] === b[at + 1] && a[at + 1] === b[at] && a.slice(at + 2) === b.slice(at + 2);
  return restA === restB || restA === b.slice(at) || a.slice(at) === restB || isSwap;
}

type WordTest = (word: string) => boolean;

/**
 * One test for each word of a query, all of which a record must pass. The last word may still be unfinished. A short
 * word with another letter is another word: "sofa" is not "soft".
 */
export function testsOf(query: string, allowsTypos = false): WordTest[] {
  const typed = piecesOf(query.replace(/(?<!\p{L})(\p{L})[- ](?=shirt)/giu, '$1'));
  return typed.map((asked, place) => {
    const root = stem(asked);
    const bare = asked.replace(/^ال(?=..)/, '');
    const isLast = place === typed.length - 1;
    return (word) =>
      word === root ||
      word === asked ||
      (isLast && (word.startsWith(asked) || word.startsWith(bare))) ||
      (allowsTypos && asked.length >= 5 && !/\d/.test(asked) && isOneTypoApart(word, asked));
  });
}

/** The text with the words that the query found between <em> and </em>. */
export const highlighted = (text: string, tests: readonly WordTest[]): string =>
  text.replace(/\S+/g, (part) =>
    wordsOf(part).some((word) => tests.some((test) => test(word))) ? `<em>${part}</em>` : part,
  );
