import { ConfigHelper } from '#/config/ConfigHelper';
import { countryFacts } from '#/config/countryFacts';
import { StringUtils } from '#/utils/StringUtils';
import { PhoneNumberUtils } from './PhoneNumberUtils';

/**
 * What a phone field holds of a text. A mobile number of the country that is whole behind a 0 or the dialling code
 * stands there without them; everything else stays, for the form to refuse. Only the plus tells some foreign numbers.
 */
export function typedPhoneNumber(text: string): string {
  const { isdCode, phoneNumberLength } = countryFacts(ConfigHelper.getCountryCode());
  const typed = (/^\D*\+/.test(text) ? '+' : '') + StringUtils.digitsOf(text);
  const code = isdCode.slice(1);
  const written = new RegExp(`^(?:(?:\\+|00)?${code}0?|0)([1-9]\\d{${phoneNumberLength - 1}})$`);
  const number = written.exec(typed)?.[1];
  return number && PhoneNumberUtils.mayBeginLike(number) ? number : typed;
}
