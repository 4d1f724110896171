/** What the backend says to every request for a code and every code. */
export interface OtpAnswer {
  /** One of `OtpStatus`. */
  readonly status?: string;
  readonly resendExpiryCounterInSeconds?: number;
  /** The number was written to the loyalty programme's record, too. */
  readonly loyaltyUpdate?: boolean;
}

export const profileUpdatedKey = ({ loyaltyUpdate }: OtpAnswer) =>
  loyaltyUpdate ? 'myAccount:profileUpdatedAndMobileNoUpdatedInLoyaltyAsWell' : 'myAccount:profileUpdated';
