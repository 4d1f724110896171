import type { StorefrontConfig } from '../StorefrontConfig';

type Layer = { readonly [key: string]: unknown };

const isRecord = (value: unknown): value is Layer =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const copy = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(copy);
  return isRecord(value) ? merged([value]) : value;
};

const merged = (layers: readonly Layer[]): Layer => {
  const result: { [key: string]: unknown } = {};
  for (const [key, value] of layers.flatMap((layer) => Object.entries(layer))) {
    const lower = result[key];
    if (value === undefined) delete result[key];
    else result[key] = isRecord(value) && isRecord(lower) ? merged([lower, value]) : copy(value);
  }
  return result;
};

/**
 * Later layers win: records merge member by member, lists and plain values replace, `undefined` takes a key
 * away. The result shares nothing with its layers.
 */
export const combine = (...layers: readonly StorefrontConfig[]): StorefrontConfig =>
  merged(layers as readonly Layer[]);
