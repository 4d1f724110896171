import { StringUtils } from '#/utils/StringUtils';

/** A record as backend and gateways take it within one field. The order of its keys is signed. */
export function encodeRecord(record: object, { keepPadding = false } = {}): string {
  const encoded = StringUtils.base64Encode(JSON.stringify(record));
  return keepPadding ? encoded : encoded.replace(/=/g, '');
}
