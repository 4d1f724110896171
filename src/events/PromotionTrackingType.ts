/**
 * Two literal texts that tell browsing promotions from suggested ones.
 */
export const PromotionTrackingType = {
  BROWSE_PROMOTION: 'browse_promotion',
  SUGGESTION_PROMOTION: 'suggestion_promotion',
} as const;
