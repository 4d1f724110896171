export const MobileNumberViewMode = {
  CONFIRM_MOBILE: 'CONFIRM_MOBILE',
  VERIFY_MOBILE: 'VERIFY_MOBILE',
  MOBILE_IN_USE: 'MOBILE_IN_USE',
} as const;

export type MobileNumberViewMode = keyof typeof MobileNumberViewMode;
