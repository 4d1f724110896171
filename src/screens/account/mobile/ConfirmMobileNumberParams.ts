import type { OtpOriginSource } from '#/api/OtpOriginSource';
import type { MobileNumberViewMode } from '#/components/mobileNumber/MobileNumberViewMode';
import type { SignInType } from '#/events/SignInType';
import type { AuthReturn } from '#/features/user/auth/SignInParams';

export interface ConfirmMobileNumberParams extends AuthReturn {
  /** With or without its dialling code. */
  readonly mobileNumber?: string;
  readonly otpOriginSource?: OtpOriginSource;
  readonly viewMode?: MobileNumberViewMode;
  readonly loginType?: SignInType;
  /** The sign-in before this screen was opened from sign-up. */
  readonly isFromSignUp?: boolean;
  /** Leaves the screen in the caller's own way; nothing else runs then. */
  readonly callback?: () => void;
}
