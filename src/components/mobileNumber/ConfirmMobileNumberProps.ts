import type { OtpOriginSource } from '#/api/OtpOriginSource';
import type { Locale } from '#/i18n/Locale';
import type { AppNavigation } from '#/navigation/AppNavigation';
import type { MobileNumberViewMode } from './MobileNumberViewMode';

/** For the confirmation of a cash-on-delivery order, whose first code was sent with the order. */
export interface OnOrderPage {
  isViewPartOfDetail?: boolean;
  orderId?: string;
  /** A final answer is a text in the form's place, not a toast. */
  isRenderOTPResponseView?: boolean;
  isMixed?: boolean;
  deliveryEstimateMessage?: string;
  otpDeliveryConfirmationInfo?: string;
  isDisplayDeliveryEstimateMsg?: boolean;
  deliveryEstimateInfo?: string;
}

export interface ConfirmMobileNumberProps extends OnOrderPage {
  locale: Locale;
  /** Without the dialling code. */
  mobileNumber?: string;
  /** The one to start in. */
  viewMode?: MobileNumberViewMode;
  otpOriginSource?: OtpOriginSource;
  /** Leads to the question whether to take a number over; `callback` is how that screen is left. */
  navigation?: AppNavigation;
  callback?(): void;
  dismissScreen?(): void;

  onLoading?(isLoading: boolean): void;
  updateMode?(viewMode: MobileNumberViewMode): void;
  onMobileNumberVerified?(): void;
  onRequestOTPSuccess?(): void;
  onResendOTPSuccess?(): void;
  onSubmitError?(error: Error): void;
  onSubmitClick?(): void;
  onSubmitOTPClick?(): void;
  onResendOTPClick?(): void;
  onChangeMobileNumber?(): void;
  onForceUpdateMobileNumber?(): void;
  onCreateAccountWithSameNumber?(): void;
  onCreateAccountWithDiffNumber?(): void;
  onVerifyLaterInAlertClick?(): void;
}
