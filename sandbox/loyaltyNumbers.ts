/**
 * What the loyalty programme knows of a number, by its last two digits: of any mobile number, and of the cards
 * 6299 0000 0000 00xx. Another mobile number has no account; another card is invalid.
 */
export const loyaltyEndings = {
  // A code is sent (for a card by e-mail), and the right one leads to:
  linksAtOnce: '01',
  toClaim: '02',
  noAccount: '03',
  heldByAnother: '04',
  inactive: '05',
  blocked: '06',
  /** No account; creating one takes until the record has been read twice. */
  slowToCreate: '07',
  // Refused at once:
  cardInUse: '11',
  numberInUse: '12',
  missingNumber: '13',
  unreachable: '14',
  cardInactive: '15',
  numberUnmatched: '16',
} as const;

export type LoyaltyCase = keyof typeof loyaltyEndings;

export const loyaltyCard = (which: LoyaltyCase): string => `62990000000000${loyaltyEndings[which]}`;

/** Every other code is wrong. */
export const loyaltyCodes = { right: '1234', expired: '0000' } as const;

/** The third invalid card locks card entry; the third wrong code, or asking for a sixth, locks the verification. */
export const loyaltyLimits = { invalidCards: 3, wrongCodes: 3, codes: 5 } as const;

export const caseOf = (number: string): LoyaltyCase =>
  (Object.keys(loyaltyEndings) as LoyaltyCase[]).find((which) => number.endsWith(loyaltyEndings[which])) ??
  'noAccount';
