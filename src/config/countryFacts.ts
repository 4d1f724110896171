/** Everything the app knows of a country that is no storefront setting. */
export interface CountryFacts {
  readonly code: string;
  readonly name: string;
  readonly currency: string;
  readonly isdCode: string;
  /** The backend's server group. */
  readonly serverName: string;
  readonly tokenPath: string;
  readonly phonePlaceholder: string;
  readonly phoneNumberLength: number;
  /** A typed number has to match it; the number of digits is checked apart. */
  readonly phonePattern: RegExp;
  readonly invalidPhoneKey: 'myAccount:validate8DigitPhoneNumber' | 'myAccount:invalidQatarNumber';
  readonly line2AddressLength: number;
  readonly nearbyPlaceLength: number;
  readonly nearbyPlaceInputType: 'number' | 'default';
  /** Text keys of the two address levels. */
  readonly cityLabelKey: 'common:city' | 'common:emirate' | 'myAccount:city';
  readonly stateLabelKey: 'common:area' | 'common:state';
}

const gulf = {
  serverName: 'S2',
  tokenPath: '/ae/oauth/token',
  phoneNumberLength: 8,
  phonePattern: /^[0-9]*$/,
  invalidPhoneKey: 'myAccount:validate8DigitPhoneNumber',
  line2AddressLength: 250,
  nearbyPlaceLength: 250,
  nearbyPlaceInputType: 'default',
  cityLabelKey: 'common:city',
  stateLabelKey: 'common:area',
} as const;

export const COUNTRIES = {
  ae: {
    ...gulf,
    code: 'ae',
    name: 'UAE',
    currency: 'AED',
    isdCode: '+971',
    phonePlaceholder: '501234567',
    phoneNumberLength: 9,
    nearbyPlaceLength: 10,
    nearbyPlaceInputType: 'number',
    cityLabelKey: 'common:emirate',
  },
  bh: {
    ...gulf,
    code: 'bh',
    name: 'Bahrain',
    currency: 'BHD',
    isdCode: '+973',
    phonePlaceholder: '36001234',
    phonePattern: /^(?!1|2|4|5|8|9)[0-9]*$/,
  },
  in: {
    ...gulf,
    code: 'in',
    name: 'India',
    currency: 'INR',
    isdCode: '+91',
    serverName: 'S1',
    tokenPath: '/in/oauth/token',
    phonePlaceholder: '81234 56789',
    phoneNumberLength: 10,
    stateLabelKey: 'common:state',
  },
  kw: {
    ...gulf,
    code: 'kw',
    name: 'Kuwait',
    currency: 'KWD',
    isdCode: '+965',
    phonePlaceholder: '55201234',
    nearbyPlaceLength: 8,
    nearbyPlaceInputType: 'number',
    cityLabelKey: 'myAccount:city',
  },
  sa: {
    ...gulf,
    code: 'sa',
    name: 'Saudi Arabia',
    currency: 'SAR',
    isdCode: '+966',
    serverName: 'S3',
    tokenPath: '/sa/oauth/token',
    phonePlaceholder: '512345678',
    phoneNumberLength: 9,
    nearbyPlaceLength: 10,
    nearbyPlaceInputType: 'number',
  },
  qa: {
    ...gulf,
    code: 'qa',
    name: 'Qatar',
    currency: 'QAR',
    isdCode: '+974',
    phonePlaceholder: '77123456',
    phonePattern: /^(?!0|1|2|4|8|9)[0-9]*$/,
    invalidPhoneKey: 'myAccount:invalidQatarNumber',
    line2AddressLength: 5,
    cityLabelKey: 'myAccount:city',
  },
  eg: {
    ...gulf,
    code: 'eg',
    name: 'Egypt',
    currency: 'EGP',
    isdCode: '+20',
    tokenPath: '/oauth/token',
    phonePlaceholder: '1023456789',
    phoneNumberLength: 10,
    invalidPhoneKey: 'myAccount:invalidQatarNumber',
  },
  om: {
    ...gulf,
    code: 'om',
    name: 'Oman',
    currency: 'OMR',
    isdCode: '+968',
    phonePlaceholder: '77123456',
  },
} as const satisfies Record<string, CountryFacts>;

export type CountryCode = keyof typeof COUNTRIES;

/** The countries by the short names that screens use. */
export const COUNTRY = {
  UAE: 'ae',
  KSA: 'sa',
  BH: 'bh',
  KW: 'kw',
  QA: 'qa',
  IN: 'in',
  EG: 'eg',
  OM: 'om',
} as const satisfies Record<string, CountryCode>;

const elsewhere: CountryFacts = {
  ...gulf,
  code: '',
  name: '',
  currency: '',
  isdCode: '',
  serverName: 'S1',
  phonePlaceholder: '9999999999',
  phoneNumberLength: 10,
};

const isKnownCountry = (code: string): code is CountryCode => Object.hasOwn(COUNTRIES, code);

/** The facts of a country code in any case; neutral ones for a country the app does not know. */
export function countryFacts(code: string): CountryFacts {
  const known = code.toLowerCase();
  return isKnownCountry(known) ? COUNTRIES[known] : elsewhere;
}
