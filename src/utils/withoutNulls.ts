import { JSONUtils } from './JSONUtils';

/** JSON in which a null, as a member or in a list, counts as absent. */
export function withoutNulls<T>(json: T): T;
export function withoutNulls(json: unknown): unknown {
  if (Array.isArray(json)) return json.filter((item) => item !== null).map((item) => withoutNulls(item));
  if (!JSONUtils.isObject(json)) return json;
  const given = Object.entries(json).filter(([, value]) => value !== null);
  return Object.fromEntries(given.map(([key, value]) => [key, withoutNulls(value)]));
}
