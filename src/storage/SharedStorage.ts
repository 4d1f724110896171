import { buildSettings } from '#/platform/settings/buildSettings';
import { leavable } from '#/platform/stores/leavable';
import { RNSharedGroupPreferences } from '#/platform/stores/RNSharedGroupPreferences';

type Options = Readonly<Record<string, unknown>>;

const appGroupIdentifier = buildSettings.APP_GROUPS ?? '';

/** A text that reads as JSON comes back parsed, but a number only if it writes back to the same text. */
function parse(text: string): unknown {
  try {
    const value: unknown = JSON.parse(text);
    return typeof value === 'number' && String(value) !== text ? text : value;
  } catch {
    return text;
  }
}

const entries = leavable({
  get: (key, options: Options) => RNSharedGroupPreferences.getItem(key, appGroupIdentifier, options),
  set: (key, value, options: Options) =>
    RNSharedGroupPreferences.setItem(key, value, appGroupIdentifier, options),
  delete: (key, options: Options) => RNSharedGroupPreferences.removeItem(key, appGroupIdentifier, options),
});

async function read(reading: Promise<string | null>): Promise<unknown> {
  const text = await reading.catch(() => null);
  return text ? parse(text) : '';
}

/** Language, country and basket ids that all apps of the group use. Failures never reach the caller. */
export const SharedStorage = {
  appGroupIdentifier,
  get: (key: string, options: Options = {}): Promise<unknown> => read(entries.get(key, options)),
  /** What the siblings have, also while this app keeps to itself. */
  getShared: (key: string, options: Options = {}): Promise<unknown> => read(entries.shared.get(key, options)),
  hasLeft: entries.hasLeft,
  leave: entries.leave,
  rejoin: entries.rejoin,
  async set(key: string, value: unknown, options: Options = {}): Promise<void> {
    try {
      await entries.set(key, String(value), options);
    } catch {}
  },
  async remove(key: string, options: Options = {}): Promise<void> {
    try {
      await entries.delete(key, options);
    } catch {}
  },
};
