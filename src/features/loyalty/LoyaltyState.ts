import type { JsonRecord } from '#/utils/ObjectMapper';

interface Errors {
  readonly countryRegions: string | null;
  readonly loyalty: string | null;
  readonly loyaltyPass: string | null;
  readonly payWithLoyalty: string | null;
}

export interface LoyaltyState {
  readonly countryRegions: JsonRecord | null;
  /** The shopper's account in the programme. */
  readonly loyalty: JsonRecord | null;
  readonly loyaltyPass: JsonRecord | null;
  /** The account that is being linked, claimed or created. */
  readonly loyaltyToLink: JsonRecord | null;
  readonly error: Errors;
  readonly loaders: { readonly [O in keyof Errors | 'clearLoyaltyToLink']: boolean };
  readonly refresh: { readonly loyalty: boolean };
}

export const initialLoyaltyState: LoyaltyState = {
  countryRegions: null,
  loyalty: null,
  loyaltyPass: null,
  loyaltyToLink: null,
  error: { countryRegions: null, loyalty: null, loyaltyPass: null, payWithLoyalty: null },
  loaders: {
    countryRegions: false,
    loyalty: false,
    clearLoyaltyToLink: false,
    loyaltyPass: false,
    payWithLoyalty: false,
  },
  refresh: { loyalty: false },
};
