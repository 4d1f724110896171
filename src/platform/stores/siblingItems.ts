import type { SiblingCopies } from './SiblingStore';

/** A deleted entry stays as `null`, or a sibling's older copy would bring it back. */
type Entry = readonly [value: string | null, writtenAt: number];

const isEntry = (entry: unknown): entry is Entry =>
  Array.isArray(entry) && (entry[0] === null || typeof entry[0] === 'string') && Number.isFinite(entry[1]);

/** A sibling may be of another version: what cannot be read is left out. */
function entriesOf(copy: string): [string, Entry][] {
  try {
    return Object.entries(JSON.parse(copy)).filter((pair): pair is [string, Entry] => isEntry(pair[1]));
  } catch {
    return [];
  }
}

/**
 * Android has no store that belongs to a group of apps, and any of them may be uninstalled. So each keeps a whole
 * copy and reads the others'; of each entry the newest holds.
 */
export function siblingItems(store: SiblingCopies, group: string) {
  const entries = new Map<string, Entry>();
  let newest = 0;
  let firstReading: Promise<void> | undefined;

  const save = () => store.writeCopy(group, JSON.stringify(Object.fromEntries(entries)));

  async function catchUp(): Promise<void> {
    const found = (await store.readCopies(group)).flatMap(entriesOf);
    let hasNews = false;
    for (const [key, entry] of found) {
      if (entry[1] <= (entries.get(key)?.[1] ?? 0)) continue;
      entries.set(key, entry);
      newest = Math.max(newest, entry[1]);
      hasNews = true;
    }
    // What was read holds for this run, even where it cannot be kept.
    if (hasNews) await save().catch(() => undefined);
  }

  function opened(): Promise<void> {
    firstReading ??= catchUp().catch((error) => {
      firstReading = undefined;
      throw error;
    });
    return firstReading;
  }

  async function write(key: string, value: string | null): Promise<void> {
    await opened();
    // Later than all that is known, even when the phone's clock was put back.
    newest = Math.max(Date.now(), newest + 1);
    entries.set(key, [value, newest]);
    await save();
  }

  return {
    async get(key: string): Promise<string | null> {
      await opened();
      return entries.get(key)?.[0] ?? null;
    },
    set: (key: string, value: string) => write(key, value),
    delete: (key: string) => write(key, null),
    catchUp: () => (firstReading ? catchUp() : opened()),
  };
}
