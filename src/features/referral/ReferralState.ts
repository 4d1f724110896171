/*
 * Shapes the referral slice and its empty start.
 */
import type { JsonRecord } from '#/utils/ObjectMapper';

export interface ReferralState {
  /**
   * Stays null until an offer has arrived; a later failure does not clear it.
   */
  readonly referralDiscount: JsonRecord | null;
  readonly loaders: { readonly referralDiscount: boolean };
  readonly error: { readonly referralDiscount: string | null };
}

export const initialReferralState: ReferralState = {
  referralDiscount: null,
  loaders: { referralDiscount: false },
  error: { referralDiscount: null },
};
