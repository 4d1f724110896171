/** How far the shop account and the programme account are linked. */
export const LoyaltyMemberLinkingStatus = {
  Linked: 'LINKED',
  UnLinked: 'UNLINKED',
  JustLinked: 'JUST_LINKED',
  AuthorizationPending: 'AUTHORIZATION_PENDING',
  VerificationPending: 'VERIFICATION_PENDING',
  Locked: 'LOCKED_CARD_ENTRY',
  LockedVerification: 'LOCKED_CARD_VERIFICATION',
  Inactive: 'INACTIVE',
  Blocked: 'BLOCKED',
  VerificationCompleted: 'VERIFICATION_COMPLETED',
  AccountCreationInProgress: 'ACCOUNT_CREATION_IN_PROGRESS',
} as const;
