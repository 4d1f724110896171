import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { OtpOriginSource } from '#/api/OtpOriginSource';
import { ConfigHelper } from '#/config/ConfigHelper';
import { OrderService } from '#/features/order/OrderService';
import { profileTurns } from '#/features/user/profileTurns';
import type { ConfirmMobileNumberProps } from './ConfirmMobileNumberProps';

/** The calls of one confirmation, each for a number with its dialling code: an order's, or else the account's. */
export function otpCalls({ isViewPartOfDetail, orderId = '', otpOriginSource }: ConfirmMobileNumberProps) {
  const origin =
    (ConfigHelper.shouldEnableProfileLoyaltyChanges() && otpOriginSource) || OtpOriginSource.OTHER;
  const isNewFlow = ConfigHelper.shouldEnableMobileNumberInUseNewFlow();
  const request = (number: string, isAffirmed: boolean) =>
    HybrisAuthenticationService.getMobileNumberOtp(number, origin, isNewFlow, isAffirmed);
  return {
    origin,
    isNewFlow,
    request,
    resend: (number: string, isAffirmed: boolean) =>
      isViewPartOfDetail ? OrderService.resendOtp(number, orderId) : request(number, isAffirmed),
    verify: (number: string, code: string) =>
      isViewPartOfDetail
        ? OrderService.verifyMobileNumberOtp(number, code, orderId)
        : profileTurns.run(() =>
            HybrisAuthenticationService.verifyMobileNumberOtp(number, code, '', origin, isNewFlow),
          ),
  };
}
