import type { Address } from '#/models/Address';

export interface AddAddressParams {
  /** Of the saved address to edit. */
  readonly id?: string;
  /** The screen stands in for an address book without addresses. */
  readonly isEmpty?: boolean;
  readonly isFrom?: 'checkout' | 'orderDetails';
  /** Gives checkout the new address. */
  readonly onCallback?: (address: Address) => void;
}
