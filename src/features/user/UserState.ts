/*
 * Describes the shopper's part of the store and the values it starts with. The keys of `loaders`
 * define the operations, and both the `error` record and the two maps in `UserState` are typed
 * from them, so flags and errors cannot drift apart. The lists start empty rather than undefined,
 * which lets selectors spread and search them without a check.
 */
import type { UserTokenRecord } from '#/api/UserTokenRecord';
import type { ProductBadgeRecord } from '#/models/AlgoliaProductBadge';
import type { Wallet } from '#/models/Wallet';
import type { JsonRecord } from '#/utils/ObjectMapper';

/** What the buy-again rail shows of a product that the search service found. */
export interface BuyAgainProduct {
  readonly productCode: string;
  readonly name: string;
  readonly concept: string;
  readonly manufacturer: string;
  readonly imageSquare: string;
  readonly badges: readonly ProductBadgeRecord[];
  readonly currencyCode: string;
  /**
   * The three prices may be missing; `railItem` in the selectors then shows them as 0.
   */
  readonly price?: number;
  readonly wasPrice?: number;
  readonly employeePrice?: number;
}

/** A billing address typed in with a new card: the form's fields, not yet known to the backend. */
export interface NewBillingAddress {
  readonly id: string;
  readonly formattedAddress: string;
  /**
   * The literal type marks an address from the form: a record with false here does not fit.
   */
  readonly isNew: true;
  /**
   * Lets the form's other fields through by any name. They are unknown, so a reader has to narrow
   * them first.
   */
  readonly [field: string]: unknown;
}

/**
 * A new operation begins here: its key widens `Operation`, and the compiler then asks for the
 * matching entry in `error`.
 */
const loaders = {
  login: false,
  profile: false,
  wallet: false,
  transactionHistory: false,
  payments: false,
  addresses: false,
  addAddress: false,
  setDefaultPaymentCard: false,
  deletePaymentCard: false,
  setDefaultAddress: false,
  deleteAddress: false,
  updateAddress: false,
  referral: false,
  billingAddresses: false,
};
type Operation = keyof typeof loaders;

const error: { readonly [O in Operation]: string | undefined } = {
  login: undefined,
  profile: undefined,
  referral: undefined,
  wallet: undefined,
  transactionHistory: undefined,
  payments: undefined,
  addresses: undefined,
  addAddress: undefined,
  setDefaultPaymentCard: undefined,
  deletePaymentCard: undefined,
  setDefaultAddress: undefined,
  deleteAddress: undefined,
  updateAddress: undefined,
  billingAddresses: undefined,
};

/** What the app knows of the shopper. JSON records, but for the wallet and the products. */
export interface UserState {
  readonly token?: UserTokenRecord;
  readonly profile?: JsonRecord;
  readonly referral?: JsonRecord;
  readonly payments: readonly JsonRecord[];
  readonly addresses: readonly JsonRecord[];
  readonly billingAddresses: readonly JsonRecord[];
  /** Newest first. */
  readonly newBillingAddresses: readonly NewBillingAddress[];
  readonly transactionHistory?: Wallet;
  readonly wallet?: Wallet;
  /**
   * Undefined, null and an empty list are all possible, and `getBuyAgainProducts` gives undefined
   * for each of them.
   */
  readonly buyAgainProducts?: readonly BuyAgainProduct[] | null;
  readonly loaders: { readonly [O in Operation]: boolean };
  readonly error: { readonly [O in Operation]: string | undefined };
}

export const initialUserState: UserState = {
  token: undefined,
  profile: undefined,
  referral: undefined,
  payments: [],
  addresses: [],
  billingAddresses: [],
  newBillingAddresses: [],
  transactionHistory: undefined,
  wallet: undefined,
  buyAgainProducts: [],
  loaders,
  error,
};
