import { ConfigHelper } from '#/config/ConfigHelper';
import { countryFacts } from '#/config/countryFacts';
import { StringUtils } from '#/utils/StringUtils';
import { PhoneNumberUtils } from './PhoneNumberUtils';

/** A first digit that no mobile number has becomes one that they have. */
function withFirstDigit(digits: string): string {
  const [usual, ...others] = PhoneNumberUtils.getFirstDigitOfPhoneNumber();
  const first = digits.charAt(0);
  const isFine = !usual || !first || first === usual || others.includes(first);
  return isFine ? digits : usual + digits.slice(1);
}

/** The country's valid number that stands behind its dialling code, a leading 0, or both. */
function wholeNumberIn(text: string): string | undefined {
  const { isdCode, phoneNumberLength, phonePattern } = countryFacts(ConfigHelper.getCountryCode());
  const written = new RegExp(`^(?:(?:00)?${isdCode.slice(1)}0?|0)(\\d{${phoneNumberLength}})$`);
  const number = written.exec(StringUtils.digitsOf(text))?.[1];
  return number && phonePattern.test(number) && withFirstDigit(number) === number ? number : undefined;
}

const isOneKeystroke = (before: string, text: string): boolean =>
  text.split('').some((_, at) => text.slice(0, at) + text.slice(at + 1) === before);

/** What a phone field holds once its text has changed from `before` to `text`. */
export function typedPhoneNumber(text: string, before: string, maxLength = Infinity): string {
  const digits = withFirstDigit(StringUtils.digitsOf(text));
  if (isOneKeystroke(before, text)) return digits.length > maxLength ? before : digits;
  const appended = text.startsWith(before) ? text.slice(before.length) : '';
  return wholeNumberIn(text) ?? wholeNumberIn(appended) ?? digits.slice(0, maxLength);
}
