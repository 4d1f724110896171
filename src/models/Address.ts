import { flag, model, one, settable, text } from '#/utils/model';
import { Country } from './Country';
import { Region } from './Region';
import { RegionArea } from './RegionArea';

type AddressParts = Pick<Address, 'addressLine1'> & Partial<Pick<Address, 'region' | 'area' | 'country'>>;

export class Address extends model('Address', {
  id: text('id'),
  email: text('email'),
  firstName: text('firstName'),
  phoneNumber: text('cellphone'),
  phone: settable(text('phone')),
  isVisibleInAddressBook: flag('visibleInAddressBook'),
  isBillingAddress: flag('billingAddress'),
  isShippingAddress: flag('shippingAddress'),
  isDefaultAddress: flag('defaultAddress'),
  isoCode: text('isocode'),
  isDefaultRadoDirFlag: flag('defaultRadoDirFlag'),
  formattedAddress: settable(text('formattedAddress')),
  latitude: text('latitude'),
  longitude: text('longitude'),
  addressLine1: text('line1'),
  addressLine2: text('line2'),
  postalCode: text('postalCode'),
  town: text('town'),
  region: one(() => Region, 'region'),
  area: one(() => RegionArea, 'area'),
  country: one(() => Country, 'country'),
  nearbyPlace: settable(text('nearbyPlace')),
}) {
  /** Writes `formattedAddress` from the parts of an address, usually this one. */
  set formattedAddressUpdate({ addressLine1, region, area, country }: AddressParts) {
    const names = [region, area, country].flatMap((part) => (part ? [part.name] : []));
    this.formattedAddress = [addressLine1, ...names].join(', ');
  }
}
