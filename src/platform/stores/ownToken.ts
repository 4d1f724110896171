import AsyncStorage from '@react-native-async-storage/async-storage';
import { brandName, ownName } from './ownName';
import { secureItems } from './secureItems';

/** On iOS the group's apps see the same entries, so each keeps this one under its own name. */
const keyOf = (app: string) => `${app}.token`;

/** Stands in a removed entry: an absent one would be looked for under its old name. */
const removed = 'null';

/** Older versions had one name for all regions of a brand, and the oldest kept it in the plain file. */
async function read(): Promise<string | null> {
  const record =
    (await secureItems.get(keyOf(ownName()))) ??
    (await secureItems.get(keyOf(brandName()))) ??
    (await AsyncStorage.getItem('@token'));
  return record === removed ? null : record;
}

/** Nearly every call asks for it, and an old phone is slow to decrypt. */
let known: string | null | undefined;
let hasFailed = false;

const isGuests = (record: string | null): boolean => !record || record.includes('"user_type":"guest"');

/** This app's token record in the secure store. Where that store is broken, a sign-in lasts for the run. */
export const ownToken = {
  async get(): Promise<string | null> {
    if (known === undefined) {
      // A phone that has only just begun may fail once.
      const stored = await read()
        .catch(read)
        .catch(() => undefined);
      // A write in the meantime is newer.
      if (known === undefined) {
        hasFailed = stored === undefined;
        known = stored ?? null;
      }
    }
    return known;
  },
  /** Whether a customer may be there who could not be read. The next start finds them again. */
  hasFailed: (): boolean => hasFailed,
  async set(record: string | null): Promise<void> {
    known = record;
    if (hasFailed && isGuests(record)) return;
    hasFailed = false;
    await secureItems.set(keyOf(ownName()), record ?? removed).catch(() => undefined);
  },
};
