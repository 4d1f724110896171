/** Where a one-time code was asked for. */
export const OtpOriginSource = {
  SIGN_IN: 'SIGN_IN',
  SIGN_UP: 'SIGN_UP',
  PROFILE: 'PROFILE',
  ORDER_CONFIRMATION: 'ORDER_CONFIRMATION',
  OTHER: 'OTHER',
} as const;

export type OtpOriginSource = (typeof OtpOriginSource)[keyof typeof OtpOriginSource];
