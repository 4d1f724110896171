import { JSONUtils } from './JSONUtils';
import type { Field, Member, ModelClass } from './model';
import { readEach } from './readEach';

export type JsonRecord = Record<string, unknown>;

export class MappingError extends Error {
  override readonly name = 'MappingError';
}

const scalarTypes = { text: 'string', number: 'number', flag: 'boolean' } as const;

const { isObject } = JSONUtils;

const fail = (owner: string, { name, key }: Member, problem: string): never => {
  throw new MappingError(`${owner}.${name} ("${key}"): ${problem}`);
};

function readValue(owner: string, member: Member, value: unknown): unknown {
  const { kind } = member;
  if (kind === 'any') return value;
  if (typeof kind === 'function') {
    const type = kind();
    return isObject(value)
      ? readRecord(type, value)
      : fail(owner, member, `expected a ${type.jsonName} record`);
  }
  return typeof value === scalarTypes[kind] ? value : fail(owner, member, `expected a ${kind}`);
}

function readRecord<T>(type: ModelClass<T>, record: JsonRecord): T {
  const result = new type();
  const target = result as JsonRecord;
  for (const member of type.members) {
    const value = record[member.key];
    if (value === undefined && member.isRequired) fail(type.jsonName, member, 'missing');
    if (value === undefined || value === null) continue;
    if (!member.isList) target[member.name] = readValue(type.jsonName, member, value);
    else if (!Array.isArray(value)) fail(type.jsonName, member, 'expected a list');
    else target[member.name] = readList(type.jsonName, member, value);
  }
  return result;
}

/** A null in a list is no item. */
function readItems<T>(values: readonly unknown[], read: (value: unknown) => T, isDispensable: boolean): T[] {
  const given = values.filter((value) => value !== null);
  return isDispensable ? readEach(given, read) : given.map(read);
}

function readList(owner: string, member: Member, values: readonly unknown[]): unknown[] {
  const { kind } = member;
  if (kind === 'any') return [...values];
  const isDispensable = typeof kind === 'function' && kind().isDispensable;
  return readItems(values, (value) => readValue(owner, member, value), isDispensable);
}

const isModel = (value: unknown): value is object => isObject(value) && 'members' in value.constructor;

function writeValue(kind: Field<unknown>['kind'], value: unknown): unknown {
  // A raw value can have been replaced by the model read from it.
  return typeof kind === 'function' || (kind === 'any' && isModel(value))
    ? writeRecord(value as object)
    : value;
}

function writeRecord(instance: object): JsonRecord {
  const { members } = instance.constructor as ModelClass<unknown>;
  const source = instance as JsonRecord;
  const record: JsonRecord = {};
  for (const { name, key, kind, isList, isRequired, isUnset } of members) {
    const value = isUnset && !Object.hasOwn(source, name) ? undefined : source[name];
    if (value === undefined || value === null) {
      if (isRequired) record[key] = null;
    } else
      record[key] = isList
        ? (value as unknown[]).map((item) => writeValue(kind, item))
        : writeValue(kind, value);
  }
  return record;
}

/** Turns JSON records into model instances and back. A failure fails the whole call, but in a dispensable record. */
export const ObjectMapper = {
  deserialize<T>(type: ModelClass<T>, json: unknown): T {
    if (!isObject(json)) throw new MappingError(`${type.jsonName}: expected a record`);
    return readRecord(type, json);
  },
  deserializeArray<T>(type: ModelClass<T>, json: unknown): T[] {
    if (!Array.isArray(json)) throw new MappingError(`${type.jsonName}: expected a list of records`);
    return readItems(json, (record) => ObjectMapper.deserialize(type, record), type.isDispensable);
  },
  serialize: (instance: object): JsonRecord => writeRecord(instance),
  /** A model of the same content that shares nothing with this one. */
  copy: <T extends object>(instance: T): T =>
    readRecord(instance.constructor as ModelClass<T>, writeRecord(instance)),
  serializeArray: (instances: readonly object[]): JsonRecord[] => instances.map(writeRecord),
};
