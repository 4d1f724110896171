import { buildSettings } from '../settings/buildSettings';
import { secureItems } from './secureItems';

const key = (...build: readonly string[]) => [...build, 'token'].join('.').toLowerCase();
const brand = () => buildSettings.CONCEPT ?? 'shop';
const region = () => buildSettings.REGION ?? 'gcc';

/** On iOS the group's apps see the same entries, so each keeps this one under its own name. */
const ownKey = () => (region().toLowerCase() === 'gcc' ? key(brand()) : key(brand(), region()));

/** Stands in a removed entry: an absent one would be looked for under its old name. */
const removed = 'null';

/** Older versions had one name for all regions of a brand. */
async function read(): Promise<string | null> {
  const record = (await secureItems.get(ownKey())) ?? (await secureItems.get(key(brand())));
  return record === removed ? null : record;
}

/** Nearly every call asks for it, and an old phone is slow to decrypt. */
let known: string | null | undefined;

/** This app's token record in the secure store. Where that store is broken, a sign-in lasts for the run. */
export const ownToken = {
  async get(): Promise<string | null> {
    if (known === undefined) {
      const stored = await read().catch(() => undefined);
      if (known === undefined) known = stored; // a write in the meantime is newer
    }
    return known ?? null;
  },
  async set(record: string | null): Promise<void> {
    known = record;
    await secureItems.set(ownKey(), record ?? removed).catch(() => undefined);
  },
};
