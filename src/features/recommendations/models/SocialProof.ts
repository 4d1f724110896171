/** How many shoppers looked at a product, put it in their basket or bought it lately. As the service sends it. */
export interface SocialProof {
  readonly count: number;
  /** "view", "cart", or anything else for purchases. */
  readonly proofType: string;
  readonly lookbackMinutes: number;
}
