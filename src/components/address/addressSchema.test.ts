import { ConfigHelper } from '#/config/ConfigHelper';
import { countryFacts } from '#/config/countryFacts';
import { I18nService } from '#/i18n/I18nService';
import { Locale } from '#/i18n/Locale';
import { Address } from '#/models/Address';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { FormUtils } from '../forms/FormUtils';
import type { AddressFormProps } from './AddressFormProps';
import { type AddressValues, initialAddressValues } from './AddressValues';
import { addressFields } from './addressFields';
import { addressSchema } from './addressSchema';

beforeAll(() => I18nService.init());

const addressBook: AddressFormProps = { isAddingShippingAddress: true, shouldShowMobile: true };
const checkout: AddressFormProps = { ...addressBook, mode: 'checkout-in-screen', screenName: 'Checkout' };

function errorsOf(country: string, typed: Partial<AddressValues>, host = addressBook, isTried = false) {
  ConfigHelper.setCountryCode(country);
  const shown = addressFields(host, { addressLine2: isTried, nearbyPlace: isTried });
  const schema = addressSchema(new Locale('en', country), shown, !!host.isAddingShippingAddress);
  return FormUtils.validate(() => schema)({
    ...initialAddressValues(undefined, new Locale('en', country)),
    fullName: 'Layla Al Haddad',
    cellphone: countryFacts(country).phonePlaceholder.replace(' ', ''),
    postalCode: '560001',
    region: 'region',
    regionArea: 'area',
    addressLine1: 'فيلا 12',
    addressLine2: '14020',
    ...typed,
  });
}

test.each([
  ['ae', 'fullName', 'Layla', 'validateFullName'],
  ['ae', 'fullName', '', 'namePlaceholder'],
  ['ae', 'cellphone', '50123456', 'validate9DigitNumber'],
  ['ae', 'cellphone', '97336001234', 'validate9DigitNumber'],
  ['bh', 'cellphone', '16001234', 'validate8DigitPhoneNumber'],
  ['eg', 'cellphone', '102345678', 'validate10DigitNumber'],
  ['in', 'cellphone', '0123456789', 'validateNumberWithoutZero'],
  ['ae', 'region', '', 'requiredEmirateMessage'],
  ['om', 'region', '', 'requiredCityMessage'],
  ['ae', 'addressLine2', '1402', 'addressRegxValidator'],
  ['qa', 'addressLine2', '140', undefined],
  ['qa', 'addressLine2', '14', 'addressLine2RegxValidator'],
  ['in', 'addressLine2', '', undefined],
  ['in', 'postalCode', '56000', 'validatePincodeValue'],
  ['in', 'postalCode', '', 'validatePincode'],
  ['ae', 'nearbyPlaceAddressField', '300512345', 'makaniValidationMessage'],
  ['kw', 'nearbyPlaceAddressField', '30051234', undefined],
  ['kw', 'nearbyPlaceAddressField', '3005123456', 'paciValidationMessage'],
  ['sa', 'nearbyPlaceAddressField', '30051', undefined],
  ['sa', 'nearbyPlaceAddressField', '3005123456', undefined],
  ['sa', 'nearbyPlaceAddressField', '3005123', 'nearbyPlaceValidationMessage'],
] as const)('in %s, %s "%s" gives %s', (country, field, text, key) => {
  expect(errorsOf(country, { [field]: text })).toEqual(
    key ? { [field]: I18nService.t(`myAccount:${key}`) } : {},
  );
});

test.each([
  ['checkout', 'ae', checkout, false, ['cellphone']],
  ['checkout in Qatar', 'qa', checkout, false, ['addressLine2', 'cellphone']],
  ['an experiment', 'om', checkout, true, ['addressLine2', 'cellphone', 'nearbyPlaceAddressField']],
  ["a guest's checkout", 'ae', { ...checkout, isGuestUser: true }, false, ['cellphone', 'email']],
  ['a billing address', 'om', { mode: 'payment-in-screen', isGuestUser: true }, false, ['addressLine2']],
] as const)('only the fields that %s shows can hold the form up', (_, country, host, isTried, fields) => {
  const typed = { cellphone: '', addressLine2: '', nearbyPlaceAddressField: '1' };
  expect(Object.keys(errorsOf(country, typed, host, isTried)).sort()).toEqual(fields);
});

test.each([
  ['bh', 'Opposite City Centre', true],
  ['bh', '', false],
  ['in', 'Opposite City Centre', false],
])(
  'in %s, an address saved with the landmark "%s" shows it for editing: %s',
  (country, nearbyPlace, isShown) => {
    ConfigHelper.setCountryCode(country);
    const existingAddress = ObjectMapper.deserialize(Address, { nearbyPlace });
    expect(addressFields({ ...addressBook, existingAddress }, undefined).nearbyPlace).toBe(isShown);
  },
);
