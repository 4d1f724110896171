import type { Address } from '#/models/Address';
import { type Dialling, nationalNumber } from '../account/nationalNumber';

/** What the address form holds at first. */
export const initialAddressValues = (address: Address | undefined, dialling: Dialling) => ({
  fullName: address?.firstName ?? '',
  email: '',
  /** Without the dialling code. */
  cellphone: nationalNumber(address?.phoneNumber ?? '', dialling),
  postalCode: address?.postalCode ?? '',
  town: '',
  stateAddress: '',
  addressLine1: address?.addressLine1 ?? '',
  addressLine2: address?.addressLine2 ?? '',
  /** The code of the region; of a billing address, that of its country. */
  region: address?.region?.isoCode ?? '',
  /** The code of the area; of a billing address, that of its state. */
  regionArea: address?.area?.code ?? '',
  nearbyPlaceAddressField: address?.nearbyPlace ?? '',
  defaultAddress: address?.isDefaultAddress ?? false,
});

export type AddressValues = ReturnType<typeof initialAddressValues>;
