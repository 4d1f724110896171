type Json = Record<string, unknown>;

const isRecord = (value: unknown): value is Json =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The record with the changes over it, at every depth; null takes a key away. */
export function overlay(base: Json, changes: Json): Json {
  const result = { ...base };
  for (const [key, value] of Object.entries(changes)) {
    if (value === null) delete result[key];
    else if (isRecord(value)) result[key] = overlay(isRecord(result[key]) ? result[key] : {}, value);
    else result[key] = value;
  }
  return result;
}
