import { OtpStatus } from '#/api/OtpStatus';
import type { PlainTextKey } from '#/i18n/Translate';
import { MobileNumberViewMode } from './MobileNumberViewMode';

export interface OtpSetting {
  readonly isViewPartOfDetail?: boolean;
  readonly isRenderOTPResponseView?: boolean;
  /** A number that another account has may be taken over. */
  readonly isNewFlow: boolean;
}

export type OtpOutcome =
  | { readonly kind: 'verified' | 'sent' | 'inUse' | 'confirmationRequired' | 'attemptsExceeded' }
  | { readonly kind: 'orderConfirmed' | 'orderConfirmedText' }
  | { readonly kind: 'limitText'; readonly limit: OtpStatus }
  | { readonly kind: 'error'; readonly text: PlainTextKey; readonly viewMode: MobileNumberViewMode };

const { CONFIRM_MOBILE, VERIFY_MOBILE } = MobileNumberViewMode;
const error = (text: PlainTextKey, viewMode: MobileNumberViewMode): OtpOutcome => ({
  kind: 'error',
  text,
  viewMode,
});

/** What an answer's status leads to. */
export function otpOutcome(status: string | undefined, setting: OtpSetting): OtpOutcome {
  const { isViewPartOfDetail, isRenderOTPResponseView: asText, isNewFlow } = setting;
  switch (status) {
    case OtpStatus.COD_VERIFIED:
      return { kind: 'verified' };
    case OtpStatus.COD_CONFIRMED:
    case OtpStatus.COD_ALREADY_CONFIRMED:
      return { kind: asText ? 'orderConfirmedText' : 'orderConfirmed' };
    case OtpStatus.OTP_SENT:
    case OtpStatus.COD_OTP_SENT:
      return { kind: 'sent' };
    case OtpStatus.VERIFICATION_LIMIT_EXCEEDED:
    case OtpStatus.COD_VERIFICATION_LIMIT_EXCEEDED:
    case OtpStatus.COD_DISABLE:
      if (!isViewPartOfDetail) return { kind: 'attemptsExceeded' };
      return asText
        ? { kind: 'limitText', limit: OtpStatus.VERIFICATION_LIMIT_EXCEEDED }
        : error('myAccount:otpVerificationLimitExceeded', VERIFY_MOBILE);
    case OtpStatus.WRONG_OTP:
    case OtpStatus.COD_WRONG_OTP:
      return error('myAccount:wrongOtp', VERIFY_MOBILE);
    case OtpStatus.OTP_EXPIRED:
    case OtpStatus.COD_OTP_EXPIRED:
      return error('myAccount:otpExpired', VERIFY_MOBILE);
    case OtpStatus.RESEND_LIMIT_EXCEEDED:
    case OtpStatus.COD_RESEND_LIMIT_EXCEEDED:
      return asText
        ? { kind: 'limitText', limit: OtpStatus.RESEND_LIMIT_EXCEEDED }
        : error('myAccount:otpResendLimitExceeded', CONFIRM_MOBILE);
    case OtpStatus.MOBILE_NUMBER_ALREADY_USED:
      return isNewFlow ? { kind: 'inUse' } : error('myAccount:mobileNumberAlreadyUsed', CONFIRM_MOBILE);
    case OtpStatus.MOBILE_NUMBER_CONFIRMATION_REQUIRED:
      return { kind: 'confirmationRequired' };
    default:
      return error('common:genericError', VERIFY_MOBILE);
  }
}
