import type { JsonRecord } from '#/utils/ObjectMapper';

/** The hub speaks "v3", the older screens "v2". */
export type LoyaltyVersion = 'v2' | 'v3';

/** An answer of the programme as it came: mostly the keys of `Loyalty`. A refusal comes with status 200 too. */
export type LoyaltyAnswer = JsonRecord & {
  readonly error?: { readonly message?: string; readonly reason?: string };
  readonly memberStatus?: string;
  readonly memberLinkingStatus?: string;
  /** Only when an account is created in the older way. */
  readonly success?: boolean;
  readonly error_code?: string;
  /** Only in the look-up after signing in, and in its two pop-ups. */
  readonly accountEnquiryResult?: string;
  readonly linkingSuccessful?: boolean;
  readonly accountCreationInitiated?: boolean;
  /** Only when points are spent. */
  readonly cart?: JsonRecord;
};
