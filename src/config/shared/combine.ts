import { JSONUtils } from '#/utils/JSONUtils';
import type { StorefrontConfig } from '../StorefrontConfig';

type Layer = { readonly [key: string]: unknown };

const { isObject } = JSONUtils;

const copy = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(copy);
  return isObject(value) ? merged([value]) : value;
};

const merged = (layers: readonly Layer[]): Layer => {
  const result: { [key: string]: unknown } = {};
  for (const [key, value] of layers.flatMap((layer) => Object.entries(layer))) {
    const lower = result[key];
    if (value === undefined) delete result[key];
    else result[key] = isObject(value) && isObject(lower) ? merged([lower, value]) : copy(value);
  }
  return result;
};

/**
 * Later layers win: records merge member by member, lists and plain values replace, `undefined` takes a key
 * away. The result shares nothing with its layers.
 */
export const combine = (...layers: readonly StorefrontConfig[]): StorefrontConfig =>
  merged(layers as readonly Layer[]);
