import { buildSettings } from '../settings/buildSettings';
import { secureItems } from './secureItems';

/** On iOS the group's apps see the same entries, so each keeps this one under its own name. */
const key = () => `${(buildSettings.CONCEPT ?? 'shop').toLowerCase()}.token`;

/** Nearly every call asks for it, and an old phone is slow to decrypt. */
let known: string | null | undefined;

/** This app's token record in the secure store. Where that store is broken, a sign-in lasts for the run. */
export const ownToken = {
  async get(): Promise<string | null> {
    if (known === undefined) {
      const stored = await secureItems.get(key()).catch(() => undefined);
      if (known === undefined) known = stored; // a write in the meantime is newer
    }
    return known ?? null;
  },
  async set(record: string | null): Promise<void> {
    known = record;
    const written = record === null ? secureItems.delete(key()) : secureItems.set(key(), record);
    await written.catch(() => undefined);
  },
};
