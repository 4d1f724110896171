import { randomBytes, randomUUID } from '#/platform/device/random';
import { buildSettings } from '#/platform/settings/buildSettings';
import { decimalsOf } from './decimalsOf';
import { ObjectUtils } from './ObjectUtils';
import { PlatformUtils } from './PlatformUtils';

export type QueryValue = string | undefined;

const scheme = String.raw`(?:[a-z][a-z\d+.-]*:)?\/\/`;
const userInfo = String.raw`(?:[^\s/?#@]*@)?`;
const domain = String.raw`(?:[a-z\d\u00a1-\uffff_-]+\.)+[a-z\u00a1-\uffff][a-z\d\u00a1-\uffff-]+`;
const ipAddress = String.raw`\d{1,3}(?:\.\d{1,3}){3}`;
const urlPattern = new RegExp(
  String.raw`^${scheme}${userInfo}(?:${domain}|${ipAddress})(?::\d{2,5})?(?:[/?#]\S*)?$`,
  'i',
);
const decimalPattern = /^[+-]?(?:\d+\.?\d*|\.\d+)(?:e[+-]?\d+)?$/i;
const stagingHostPattern = /^(https?:\/\/)([^\s/?#@\\]*uat[^\s/?#@\\]*)(?=[/?#]|$)/;

function decodeQueryText(text: string): string {
  const spaced = text.replace(/\+/g, ' ');
  try {
    return decodeURIComponent(spaced);
  } catch {
    return spaced;
  }
}

function utoa(text: string): string {
  const bytes = encodeURIComponent(text).replace(/%(..)/g, (_, hex) =>
    String.fromCharCode(Number.parseInt(hex, 16)),
  );
  return btoa(bytes);
}

function atou(text: string): string {
  const escaped = Array.from(atob(text), (byte) => `%${byte.charCodeAt(0).toString(16).padStart(2, '0')}`);
  return decodeURIComponent(escaped.join(''));
}

function orEmpty(convert: (text: string) => string, text: string): string {
  try {
    return convert(text);
  } catch {
    return '';
  }
}

/** Puts a "," between the thousands of the whole part. */
function numberWithCommas(value: number | string, decimals = 0): string {
  const text = decimals > 0 ? Number(value).toFixed(decimals) : String(value);
  const point = text.indexOf('.');
  const whole = point < 0 ? text : text.slice(0, point);
  return whole.replace(/\d(?=(?:\d{3})+(?!\d))/g, '$&,') + text.slice(whole.length);
}

/** The text between the two positions is masked where it first stands in the whole text. */
function maskWithIndex(text: string, start: number, end: number): string {
  const part = text.substring(start, end);
  return text.replace(part, () => '*'.repeat(part.length));
}

/** Arabic, Persian and Indian keyboards have digits of their own. The Indian rows begin at …6, the others at …0. */
const withLatinDigits = (text: string): string =>
  text.replace(/[\u0660-\u0669\u06F0-\u06F9०-९০-৯੦-੯૦-૯୦-୯௦-௯౦-౯೦-೯൦-൯]/g, (digit) => {
    const place = digit.charCodeAt(0) % 16;
    return String(digit < '०' ? place : place - 6);
  });

export const StringUtils = {
  withLatinDigits,
  /** An iPhone's keyboard sets a curly apostrophe; copied text brings marks that nobody sees. */
  withPlainCharacters: (text: string): string =>
    withLatinDigits(text)
      .replace(/[\u2018\u2019]/g, "'")
      .replace(/[\u200B-\u200F\u202A-\u202E\u2060-\u2069]/g, ''),
  digitsOf: (text: string): string => withLatinDigits(text).replace(/\D/g, ''),
  isValidUrl: (text: string): boolean => urlPattern.test(text),
  isValidJSON(text: string | undefined): boolean {
    try {
      JSON.parse(text ?? '');
      return true;
    } catch {
      return false;
    }
  },
  /** Whether it holds a tag or an escaped sign; a text of nothing draws the same either way. */
  isHTML: (text = ''): boolean => !text.trim() || /<\/?[a-z][^>]*>|&#?[\da-z]+;/i.test(text),
  numberOnly: (value: unknown): boolean => /^\d+$/.test(String(value)),
  isValidNumber: (value: unknown): value is number => typeof value === 'number',
  hasNumber: (text: string): boolean => /\d/.test(text),
  hasUppercaseLetter: (text: string): boolean => /[A-Z]/.test(text),
  hasLowercaseLetter: (text: string): boolean => /[a-z]/.test(text),

  /** Lists and plain records become their JSON text; everything else stays as it is. */
  serialize: <T>(value: T): T | string =>
    ObjectUtils.isOfType('array', value) || ObjectUtils.isOfType('object', value)
      ? JSON.stringify(value)
      : value,
  stringToNumber(value: number | string): number {
    if (typeof value === 'number') return value;
    const trimmed = value.trim();
    if (trimmed === '') return 0;
    return decimalPattern.test(trimmed) ? Number(trimmed) : Number.NaN;
  },
  generateUUID: (): string => randomUUID(),
  /** A whole number from 0 to 4294967296, as text. */
  iosRandomNumber: (): string =>
    String(randomBytes(6).reduce((sum, byte) => sum * 256 + byte, 0) % (2 ** 32 + 1)),
  removeBrandNameFromId: (id: string): string => id.split('_', 1)[0] ?? id,
  /** A name given several times has the list of its values, a name without "=" has no value. */
  queryParamsFromURL(url: string): Record<string, QueryValue | readonly QueryValue[]> {
    const address = url.split('#', 1)[0] ?? '';
    const start = address.indexOf('?');
    const values = new Map<string, QueryValue[]>();
    for (const piece of start < 0 ? [] : address.slice(start + 1).split('&')) {
      if (piece === '') continue;
      const [name = '', ...rest] = piece.split('=');
      const key = decodeQueryText(name);
      const value = rest.length > 0 ? decodeQueryText(rest.join('=')) : undefined;
      values.set(key, [...(values.get(key) ?? []), value]);
    }
    return Object.fromEntries(Array.from(values, ([key, list]) => [key, list.length > 1 ? list : list[0]]));
  },

  toTitleCase: (text: string): string =>
    text.replace(/\w\S*/g, (word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase()),
  /** For names: "Calvin Klein" and "TV units" keep their capitals. Only a name all in capitals is toned down. */
  withNameCapitals: (name: string): string =>
    /[\p{Ll}\p{Lo}]/u.test(name)
      ? name.replace(/[\p{L}\p{N}]\S*/gu, (word) =>
          /\p{Lu}/u.test(word) ? word : StringUtils.capitalizeFirstLetter(word),
        )
      : name.replace(/(\p{L})(\S*)/gu, (_, first: string, rest: string) => first + rest.toLowerCase()),
  upperCase: (text: string): string => text.toUpperCase(),
  capitalizeFirstLetter: (text: string): string => text.charAt(0).toUpperCase() + text.slice(1),
  getCharacters: (text: string): string | undefined => text.match(/[a-z]+/i)?.[0],
  toReplaceCharacters: (text: string, replacement: string): string =>
    text.replace(/[a-z]+/i, () => replacement),
  removeWhiteSpace: (text: string): string => text.replace(/\s/g, ''),
  removeBraces: (text: string): string => text.replace(/[()]/g, ''),
  getLastNCharacters: (text: string, count: number): string => text.slice(Math.max(0, text.length - count)),
  bullet: (): string => '•',
  /** Keeps a phone number in its own order inside an Arabic sentence. */
  getLTRUnicodeEmbededText: (text: string): string => `\u202A${text}\u202C`,
  toCommaSeparatedString(list: readonly string[], joiner = 'and'): string {
    if (list.length === 0) return '';
    const start = list.slice(0, -1).join(', ');
    return `${start && `${start} ${joiner} `}${list.at(-1)}.`;
  },
  getPlatformDependentEventName: (name: string): { readonly eventName: string } => ({
    eventName: name + PlatformUtils.getPlatformWithUnderscore(),
  }),

  /** Only the last four characters stay readable. */
  mask: (text: string): string => text.replace(/.(?=.{4})/gs, '*'),
  maskWithIndex,
  maskedEmailAddress(address: string): string {
    const name = address.split('@', 1)[0] ?? '';
    return address.replace(name, () => maskWithIndex(name, 1, name.length));
  },
  /** Groups of four from the right; masked digits count like digits. */
  formatLoyaltyCardNumber: (text: string): string => text.replace(/[\d*](?=(?:[\d*]{4})+$)/g, '$& '),

  utoa,
  atou,
  base64Encode: (text: string): string => orEmpty(utoa, text),
  base64Decode: (text: string): string => orEmpty(atou, text),

  numberWithCommas,
  /** Drops an ending of ".00". */
  priceValidator(value: number | string): string {
    const [whole = '', decimals] = String(value).split('.');
    return decimals === '00' ? whole : String(value);
  },
  /** "AED 1,234", "AED 1,234.50" or "KWD 1.500", the same in both languages. */
  getIsoFormattedPrice: (value: number, currencyIso: string): string =>
    `${currencyIso === 'INR' ? '₹' : currencyIso} ${StringUtils.priceValidator(numberWithCommas(value, decimalsOf(currencyIso)))}`,

  /** A staging address without its user information and one trailing "/", to compare addresses. */
  stripUATCredentialsFromURLIfPresent: (url: string): string =>
    url
      .replace(buildSettings.STAGING_USER_INFO ?? '', '')
      .replace(buildSettings.STAGING_USER_INFO_INDIA ?? '', '')
      .replace(/\/$/, ''),
  /** Staging sites ask for a password; no other host may see it, whatever its path holds. */
  getUpdatedUrl: (url: string): string =>
    url.replace(
      stagingHostPattern,
      (_, start, host) => start + (buildSettings.STAGING_USER_INFO ?? '') + host,
    ),
};
