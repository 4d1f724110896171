type JsonRecord = Record<string, unknown>;

// Keys of a downloaded record that would reach into every object of the app.
const unsafeKeys = new Set(['__proto__', 'constructor', 'prototype']);

const isObject = (value: unknown): value is JsonRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function merge(target: JsonRecord, source: JsonRecord): void {
  for (const key of Object.keys(source)) {
    if (unsafeKeys.has(key)) continue;
    const value = source[key];
    if (!isObject(value)) {
      target[key] = value;
      continue;
    }
    if (!target[key]) target[key] = {};
    const inner = target[key];
    if (isObject(inner)) merge(inner, value);
  }
}

export const JSONUtils = {
  isObject,
  /** Merges the sources into the target itself. Lists are replaced whole and shared with their source. */
  mergeDeep<T>(target: T, ...sources: readonly unknown[]): T {
    if (isObject(target)) for (const source of sources) if (isObject(source)) merge(target, source);
    return target;
  },
};
