import { JSONUtils } from '#/utils/JSONUtils';

// A downloaded file can hold anything: these give what an accessor promises, or its neutral value.

export const own = (record: unknown, key: string): unknown =>
  typeof record === 'object' && record !== null && Object.hasOwn(record, key)
    ? (record as Record<string, unknown>)[key]
    : undefined;

export const asText = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

export const asNumber = (value: unknown): number => (typeof value === 'number' ? value : 0);

export const asList = <T = string>(value: unknown): readonly T[] => (Array.isArray(value) ? value : []);

export const asRecord = <T = unknown>(value: unknown): Readonly<Record<string, T>> =>
  JSONUtils.isObject(value) ? (value as Record<string, T>) : {};
