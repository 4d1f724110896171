import { ConfigHelper } from '#/config/ConfigHelper';
import { countryFacts } from '#/config/countryFacts';

const withoutLeadingZero = (number: string) => (number.startsWith('0') ? number.slice(1) : number);

/** Dialling codes, and the rules that the chosen country has for phone numbers. */
export const PhoneNumberUtils = {
  removeIsdCodeFrom: (number: string, isdCode: string): string =>
    number.startsWith(isdCode) ? number.slice(isdCode.length) : withoutLeadingZero(number),
  addIsdCodeTo: (number: string, isdCode: string): string =>
    number.startsWith(isdCode) ? number : isdCode + withoutLeadingZero(number),
  /** The digits a mobile number may begin with; none when any may. */
  getFirstDigitOfPhoneNumber: () => ConfigHelper.getFirstDigitOfPhoneNumber(),
  getPhoneNumberRegex: (): RegExp => countryFacts(ConfigHelper.getCountryCode()).phonePattern,
  getInvalidPhoneNumberKey: () => countryFacts(ConfigHelper.getCountryCode()).invalidPhoneKey,
};
