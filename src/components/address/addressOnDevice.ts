import { Address } from '#/models/Address';
import { ObjectMapper } from '#/utils/ObjectMapper';
import type { AddressEntry } from './AddressEntry';

function placeOf({ values, locale, pincode, region, area }: AddressEntry) {
  const countryOf = (code: string) => ({ isocode: code, name: code, loyaltyCountryCode: '' });
  const country = countryOf(locale.countryCode);
  if (pincode) return { country, region: { isocode: pincode.stateIsoCode }, town: pincode.city };
  if (!region || !area) return { country: countryOf(values.region), region: { isocode: values.regionArea } };
  return {
    country,
    region: ObjectMapper.serialize(region),
    area: ObjectMapper.serialize(area),
    nearbyPlace: values.nearbyPlaceAddressField,
  };
}

/** An address for one order: it is in no address book and has no id. */
export function addressOnDevice(entry: AddressEntry): Address {
  const { values, locale } = entry;
  const address = ObjectMapper.deserialize(Address, {
    firstName: values.fullName,
    email: values.email,
    cellphone: locale.isdCode + values.cellphone,
    line1: values.addressLine1,
    line2: values.addressLine2,
    postalCode: values.postalCode,
    defaultAddress: values.defaultAddress,
    billingAddress: false,
    shippingAddress: true,
    visibleInAddressBook: true,
    ...placeOf(entry),
  });
  address.formattedAddressUpdate = address;
  return address;
}
