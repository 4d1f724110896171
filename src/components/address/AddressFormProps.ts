import type { addressFormMode } from '#/features/cart/addressFormMode';
import type { Callback } from '#/features/Outcome';
import type { AddressOutcome } from '#/features/user/UserActions';
import type { Address } from '#/models/Address';
import type { DropdownOption } from '#/models/DropdownOption';
import type { Region } from '#/models/Region';
import type { RegionArea } from '#/models/RegionArea';
import type { useForm } from '../forms/useForm';
import type { AddressValues } from './AddressValues';
import type { AddressRecord } from './addressRecord';

/** The form as it was drawn; `handleSubmit` of any draw sends what it holds now. */
export type AddressFormHandle = ReturnType<typeof useForm<AddressValues>>;

/** What a form holds, for one that takes its place later. */
export interface TypedAddress {
  readonly values: AddressValues;
  /** The names of both levels of the place: their lists may not come the next time. */
  readonly names: readonly (DropdownOption | undefined)[];
}

export interface AddressToSave {
  readonly data: AddressRecord;
  readonly onCallback: Callback<AddressOutcome>;
}

export interface AddressFormProps {
  /** Within a step of checkout nothing is saved: the address is built here and handed to `onSubmitSuccess`. */
  mode?: (typeof addressFormMode)[keyof typeof addressFormMode];
  /** Read once, when the form is first drawn. */
  existingAddress?: Address;
  /** What an earlier form held. Read once, too. */
  typed?: TypedAddress;
  /** Region and area; otherwise the country and state of a billing address. */
  isAddingShippingAddress?: boolean;
  shouldShowMobile?: boolean;
  /** At checkout a guest is asked for an e-mail address. */
  isGuestUser?: boolean;
  /** The button says "save". */
  isCheckoutScreen?: boolean;
  /** Offers to make the address the default one. */
  isNewDesign?: boolean;
  /** Of `ListNamesForScreens`: the page whose experiments shape the form. */
  screenName?: string;
  /** The host's spinner lies over it. */
  isCovered?: boolean;
  regionsAvailableInShippingDetails?: readonly Region[];
  onSubmit?(): void;
  /** Without an address after an update. */
  onSubmitSuccess?(address?: Address): void;
  onSubmitError?(message: string): void;
  onLoading?(isLoading: boolean): void;
  onAreaChange?(area: RegionArea, region: Region): void;
  /** Called after every draw: keep the form in a ref, not in state. */
  onValueChange?(form: AddressFormHandle, typed: TypedAddress): void;
  addNewAddress?(request: AddressToSave): void;
  updateAddress?(request: { readonly id: string; readonly data: AddressToSave }): void;
}
