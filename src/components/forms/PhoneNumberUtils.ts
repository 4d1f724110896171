import { ConfigHelper } from '#/config/ConfigHelper';
import { countryFacts } from '#/config/countryFacts';
import { nationalNumber } from '../account/nationalNumber';

const withoutLeadingZero = (number: string) => (number.startsWith('0') ? number.slice(1) : number);

/** Dialling codes, and the rules that the chosen country has for phone numbers. */
export const PhoneNumberUtils = {
  removeIsdCodeFrom(number: string, isdCode: string): string {
    const { phoneNumberLength } = countryFacts(ConfigHelper.getCountryCode());
    return withoutLeadingZero(nationalNumber(number, { isdCode, phoneNumberLength }));
  },
  addIsdCodeTo: (number: string, isdCode: string): string =>
    isdCode + PhoneNumberUtils.removeIsdCodeFrom(number, isdCode),
  /** The digits a mobile number may begin with; none when any may. */
  getFirstDigitOfPhoneNumber: () => ConfigHelper.getFirstDigitOfPhoneNumber(),
  mayBeginLike(number: string): boolean {
    const firstDigits = PhoneNumberUtils.getFirstDigitOfPhoneNumber();
    const isListed = firstDigits.length === 0 || firstDigits.includes(number.charAt(0));
    return isListed && PhoneNumberUtils.getPhoneNumberRegex().test(number);
  },
  getPhoneNumberRegex: (): RegExp => countryFacts(ConfigHelper.getCountryCode()).phonePattern,
  getInvalidPhoneNumberKey: () => countryFacts(ConfigHelper.getCountryCode()).invalidPhoneKey,
};
