/** Of the code, claim and error screens. */
export interface LoyaltyStepParams {
  /** The flow began with creating an account. */
  readonly isCreatingAccount?: boolean;
  /** The programme's refusal that the error screen explains. */
  readonly error?: string;
}
