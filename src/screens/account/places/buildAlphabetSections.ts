import { ConfigHelper } from '#/config/ConfigHelper';
import { arabicLetters } from '#/utils/arabicLetters';

export interface Entry {
  /** The name that is shown. */
  readonly value: string;
  /** The code. */
  readonly key: string;
}

export interface Section {
  readonly title: string;
  readonly data: readonly Entry[];
  readonly index: number;
}

const latin = new Set('ABCDEFGHIJKLMNOPQRSTUVWXYZ');
const arabic = new Set('ابتثجحخدذرزسشصضطظعغفقكلمنهوي');
const others = '#';

const byCodes = (a: string, b: string) => Number(a > b) - Number(a < b);
const sorted = ({ value }: Entry) => arabicLetters.withPlainLetters(value).toUpperCase();

/** Entries by their first letter; those that begin with no letter of the language come last. */
export function buildAlphabetSections(entries: readonly Entry[]): Section[] {
  const letters = ConfigHelper.getLanguage() === 'en' ? latin : arabic;
  const groups = new Map<string, Entry[]>();
  for (const entry of entries) {
    const first = sorted(entry).charAt(0);
    const title = letters.has(first) ? first : others;
    groups.set(title, [...(groups.get(title) ?? []), entry]);
  }
  return [...groups]
    .sort(([a], [b]) => Number(a === others) - Number(b === others) || byCodes(a, b))
    .map(([title, data], index) => ({
      title,
      data: data.sort((a, b) => byCodes(sorted(a), sorted(b))),
      index,
    }));
}
