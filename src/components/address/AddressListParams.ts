import type { DropdownOption } from '#/models/DropdownOption';

export interface AddressListParams {
  /** What the first step offers: regions, or the countries of a billing address. */
  readonly regionNames?: readonly DropdownOption[];
  readonly selectedRegion?: DropdownOption;
  readonly isAddingShippingAddress?: boolean;
  readonly onCallback?: (first: DropdownOption, second: DropdownOption) => void;
}
