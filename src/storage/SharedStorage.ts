import { buildSettings } from '#/platform/settings/buildSettings';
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

/** Language, country and basket ids that all apps of the group use. Failures never reach the caller. */
export const SharedStorage = {
  appGroupIdentifier,
  async get(key: string, options: Options = {}): Promise<unknown> {
    try {
      const text = await RNSharedGroupPreferences.getItem(key, appGroupIdentifier, options);
      return text ? parse(text) : '';
    } catch {
      return '';
    }
  },
  async set(key: string, value: unknown, options: Options = {}): Promise<void> {
    try {
      await RNSharedGroupPreferences.setItem(key, value, appGroupIdentifier, options);
    } catch {}
  },
  async remove(key: string, options: Options = {}): Promise<void> {
    try {
      await RNSharedGroupPreferences.removeItem(key, appGroupIdentifier, options);
    } catch {}
  },
};
