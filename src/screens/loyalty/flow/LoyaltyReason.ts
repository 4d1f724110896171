/** The programme's refusals that change the flow; every other is only told. */
export const LoyaltyReason = {
  missingNumber: 'loyalty.missing.mobile.number',
  cardInUse: 'loyalty.card.already.linked',
  numberInUse: 'loyalty.link.mobile.number.already.used',
  tooManyCards: 'loyalty.card.enquiry.limit.exceeded',
  tooManyCodes: 'loyalty.otp.request.limit.exceeded',
  notPermitted: 'loyalty.operation.not.permitted',
} as const;
