export interface Highlighting {
  readonly textToHighlight: string;
  readonly searchWords: readonly string[];
  /** False when the words are regular expressions. */
  readonly autoEscape?: boolean;
  /** Applied to text and words before they are compared; it must keep the text's length. */
  readonly sanitize?: (text: string) => string;
}

interface Chunk {
  readonly start: number;
  readonly text: string;
  readonly isMatch: boolean;
}

const escaped = (word: string) => word.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');

/** The whole text, cut into the stretches that match a word, whatever its case, and those between them. */
export function highlightChunks({
  textToHighlight: text,
  searchWords,
  autoEscape = true,
  sanitize = (same) => same,
}: Highlighting): readonly Chunk[] {
  const matched = new Array<boolean>(text.length).fill(false);
  for (const word of searchWords.map((given) => sanitize(given)).filter(Boolean)) {
    for (const match of sanitize(text).matchAll(new RegExp(autoEscape ? escaped(word) : word, 'gi')))
      matched.fill(true, match.index, match.index + match[0].length);
  }
  const starts = matched.flatMap((isMatch, at) => (isMatch === matched[at - 1] ? [] : [at]));
  return starts.map((start, i) => ({
    start,
    text: text.slice(start, starts[i + 1]),
    isMatch: matched[start],
  }));
}
