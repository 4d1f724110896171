import type { AddressEntry } from './AddressEntry';

/** An address under the backend's names for its form fields. */
export function addressRecord({ values, locale, isShipping, pincode, area }: AddressEntry) {
  const { fullName: firstName, email, addressLine1: line1, addressLine2: line2, defaultAddress } = values;
  const cellphone = locale.isdCode + values.cellphone;
  if (pincode)
    return {
      firstName,
      email,
      town: pincode.city,
      postalCode: values.postalCode,
      cellphone,
      line1,
      line2,
      'country.isocode': pincode.countryIsoCode,
      'region.isocode': pincode.stateIsoCode,
      defaultAddress,
      shippingAddress: isShipping,
    };
  return {
    firstName,
    cellphone,
    email,
    line1,
    line2,
    'country.isocode': isShipping ? locale.countryCode : values.region,
    'region.isocode': isShipping ? values.region : values.regionArea,
    'area.code': isShipping ? values.regionArea : '',
    defaultAddress,
    shippingAddress: isShipping,
    longitude: area?.longitude ?? '',
    latitude: area?.latitude ?? '',
    nearbyPlace: values.nearbyPlaceAddressField,
  };
}

export type AddressRecord = ReturnType<typeof addressRecord>;
