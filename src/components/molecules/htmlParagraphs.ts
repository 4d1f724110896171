import { Parser } from 'htmlparser2';

export interface HtmlRun {
  readonly text: string;
  /** The tags around it inside its paragraph, the outermost first. */
  readonly tags: readonly string[];
  readonly color?: string;
  readonly link?: string;
}

export interface HtmlParagraph {
  /** The block tags around it, the outermost first. */
  readonly tags: readonly string[];
  /** The bullet or number of a list item. */
  readonly mark?: string;
  readonly runs: readonly HtmlRun[];
}

interface OpenTag extends Pick<HtmlRun, 'color' | 'link'> {
  readonly name: string;
  items: number;
}

const isBlock = (tag: string): boolean => /^(p|div|h[1-6]|ul|ol|li|tr|blockquote|section)$/.test(tag);
const isHidden = (tag: string): boolean => /^(script|style|head|title)$/.test(tag);
const synonyms = new Map([
  ['strong', 'b'],
  ['em', 'i'],
  ['del', 's'],
  ['strike', 's'],
]);

const colorOf = ({ style = '', color }: Readonly<Record<string, string | undefined>>) =>
  /(?:^|;)\s*color\s*:\s*([^;!]+)/i.exec(style)?.[1]?.trim() ?? color;

/** A fragment of HTML as the paragraphs that a reader sees. A tag that is not known leaves its text. */
export function htmlParagraphs(html: string): HtmlParagraph[] {
  const paragraphs: HtmlParagraph[] = [];
  const open: OpenTag[] = [];
  let runs: HtmlRun[] = [];
  let mark: string | undefined;
  const names = () => open.map(({ name }) => name);
  const inherited = (key: 'color' | 'link') => open.filter((tag) => tag[key]).at(-1)?.[key];

  const add = (text: string) => {
    const tags = names().filter((name) => !isBlock(name));
    if (text) runs.push({ text, tags, color: inherited('color'), link: inherited('link') });
  };
  const addWords = (text: string) => {
    const words = text.replace(/[ \t\r\n]+/g, ' ');
    const isAfterSpace = /[ \n]$/.test(runs.at(-1)?.text ?? ' ');
    add(isAfterSpace ? words.replace(/^ /, '') : words);
  };
  const endParagraph = () => {
    while (runs.at(-1)?.text.trim() === '') runs.pop();
    const last = runs.pop();
    if (!last) return;
    runs.push({ ...last, text: last.text.trimEnd() });
    paragraphs.push({ tags: names().filter(isBlock), mark, runs });
    runs = [];
    mark = undefined;
  };

  new Parser({
    onopentag(name, attributes) {
      if (isBlock(name)) endParagraph();
      if (name === 'br') add('\n');
      if (name === 'td' || name === 'th') addWords(' ');
      const list = open.at(-1);
      if (name === 'li') mark = list?.name === 'ol' ? `${++list.items}.` : '•';
      const link = name === 'a' ? attributes.href : undefined;
      open.push({ name: synonyms.get(name) ?? name, color: colorOf(attributes), link, items: 0 });
    },
    ontext(text) {
      if (!names().some(isHidden)) addWords(text);
    },
    onclosetag(name) {
      if (isBlock(name)) endParagraph();
      if (name === 'li') mark = undefined;
      open.pop();
    },
  }).end(html);
  endParagraph();
  return paragraphs;
}
