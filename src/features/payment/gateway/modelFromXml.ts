/*
 * Turns parsed XML into a model in two passes: `recordOf` walks the declared members and `jsonOf`
 * converts their texts, the two calling each other for nested models, and then `ObjectMapper`
 * builds the instance from that plain record.
 */
import type { Member, ModelClass } from '#/utils/model';
import { type JsonRecord, ObjectMapper } from '#/utils/ObjectMapper';
import { type XmlValue, xmlAt } from './readXml';

function jsonOf(kind: Member['kind'], value: XmlValue): unknown {
  if (typeof kind === 'function') return recordOf(kind(), value);
  if (kind === 'number') return Number(value);
  return kind === 'flag' ? value === 'true' : value;
}

const recordOf = ({ members }: ModelClass<unknown>, xml: XmlValue | undefined): JsonRecord =>
  Object.fromEntries(
    members.flatMap(({ key, kind, isList }) => {
      const value = xmlAt(xml, key);
      // An absent element and an empty text both leave the key out; the text "0" is kept.
      if (!value) return [];
      const read = (item: XmlValue) => jsonOf(kind, item);
      return [[key, isList ? (Array.isArray(value) ? value : [value]).map(read) : read(value)]];
    }),
  );

/** XML knows texts only, and no list of one: the model's declaration tells what is meant. */
export const modelFromXml = <T>(type: ModelClass<T>, xml: XmlValue | undefined): T =>
  ObjectMapper.deserialize(type, recordOf(type, xml));
