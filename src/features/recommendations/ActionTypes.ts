/** What an action in an answer of the experience service carries. */
export const ActionTypes = {
  RECOMMENDATION: 'monetate:action:OmnichannelRecommendation',
  SOCIAL_PROOFING_DATA: 'monetate:action:SocialProofData',
  JSON: 'monetate:action:OmnichannelJson',
} as const;
