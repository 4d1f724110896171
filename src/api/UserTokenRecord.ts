import { UserTypes } from '#/http/HybrisConstants';

/** Who is signed in and with which tokens: the backend's token answer and what the app adds to it. */
export interface UserTokenRecord {
  readonly access_token?: string;
  readonly refresh_token?: string;
  readonly expires_in?: number;
  readonly scope?: string;
  readonly token_type?: string;
  /** One of `UserTypes`. */
  readonly user_type?: string;
  /** The customer's e-mail, or "anonymous". */
  readonly username?: string;
  /** One blank: marks a sign-in that the sibling apps' account is made for. Never the customer's password. */
  readonly password?: string;
  readonly facebookToken?: string;
  readonly appleToken?: string;
  /** How a customer signed in whose record came from the group's entries, in their words. */
  readonly sign_in_type?: string;
}

/** The user id of a guest in every path. */
export const ANONYMOUS = 'anonymous';

export const isCustomer = (record: UserTokenRecord | undefined): record is UserTokenRecord =>
  !!record && record.user_type !== UserTypes.guest;
