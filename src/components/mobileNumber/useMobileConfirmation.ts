import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AlertHelper } from '#/alerts/AlertHelper';
import { OtpOriginSource } from '#/api/OtpOriginSource';
import { sameShopper } from '#/features/sameShopper';
import { ApiClientError } from '#/http/ApiClientError';
import { I18nService } from '#/i18n/I18nService';
import type { PlainTextKey } from '#/i18n/Translate';
import { RouteNames } from '#/navigation/RouteNames';
import { useStableCallback } from '../hooks/useStableCallback';
import type { ConfirmMobileNumberProps } from './ConfirmMobileNumberProps';
import { MobileNumberViewMode } from './MobileNumberViewMode';
import { type OtpAnswer, profileUpdatedKey } from './OtpAnswer';
import { otpCalls } from './otpCalls';
import { otpOutcome } from './otpOutcome';

const { CONFIRM_MOBILE, VERIFY_MOBILE, MOBILE_IN_USE } = MobileNumberViewMode;

interface Step {
  readonly viewMode: MobileNumberViewMode;
  readonly mobileNumber: string;
  /** A code has gone out to this number. */
  readonly didRequestOTP: boolean;
}

/** How a call ended, for the form that sent it; the shopper has been told by then. */
export interface Sent {
  readonly answer?: OtpAnswer;
  readonly error?: Error;
}

const succeed = (text: PlainTextKey) => AlertHelper.success({ message: I18nService.t(text) });

/** From a number to its code to the backend's last word. */
export function useMobileConfirmation(host: ConfirmMobileNumberProps) {
  const [step, setStep] = useState<Step>({
    viewMode: host.viewMode ?? CONFIRM_MOBILE,
    mobileNumber: host.mobileNumber ?? '',
    didRequestOTP: false,
  });
  const [finalText, setFinalText] = useState<'orderConfirmedText' | 'limitText'>();
  const [isOpening, setOpening] = useState(step.viewMode === VERIFY_MOBILE && !host.isViewPartOfDetail);
  const isSending = useRef(false);
  const calls = otpCalls(host);

  const enter = (viewMode: MobileNumberViewMode, mobileNumber: string, didRequestOTP = false) => {
    setStep({ viewMode, mobileNumber, didRequestOTP });
    host.updateMode?.(viewMode);
  };

  const otpResponseHandler = useStableCallback((answer: OtpAnswer, mobileNumber: string): void => {
    const outcome = otpOutcome(answer.status, { ...host, isNewFlow: calls.isNewFlow });
    switch (outcome.kind) {
      case 'verified':
        host.onMobileNumberVerified?.();
        succeed(
          calls.origin === OtpOriginSource.PROFILE
            ? profileUpdatedKey(answer)
            : 'myAccount:mobileNumberVerified',
        );
        host.dismissScreen?.();
        break;
      case 'orderConfirmed':
        succeed('myAccount:codOrderConfirmed');
        host.dismissScreen?.();
        break;
      case 'orderConfirmedText':
        setFinalText(outcome.kind);
        break;
      case 'limitText':
        setFinalText(outcome.kind);
        host.onSubmitError?.(new ApiClientError(outcome.limit));
        break;
      case 'sent':
        succeed('myAccount:otpSent');
        if (step.didRequestOTP) host.onResendOTPSuccess?.();
        else {
          host.onRequestOTPSuccess?.();
          enter(VERIFY_MOBILE, mobileNumber, true);
        }
        break;
      case 'inUse':
        enter(MOBILE_IN_USE, mobileNumber);
        break;
      case 'confirmationRequired':
        if (host.navigation?.isFocused())
          host.navigation.navigate(RouteNames.mobileNumberInUse, { mobileNumber, callback: host.callback });
        break;
      case 'attemptsExceeded':
        AlertHelper.showAlert(
          I18nService.t('common:exceedAttempts'),
          I18nService.t('myAccount:otpVerificationLimitExceeded'),
          { text: I18nService.t('common:verifyLater'), onPress: host.onVerifyLaterInAlertClick },
        );
        break;
      case 'error':
        if (outcome.viewMode === step.viewMode) setStep({ ...step, mobileNumber });
        else enter(outcome.viewMode, mobileNumber);
        host.onSubmitError?.(new ApiClientError(answer.status ?? ''));
        AlertHelper.error({ message: I18nService.t(outcome.text) });
    }
  });

  /** One call at a time: every text message costs, and every code counts as an attempt. */
  async function send(
    call: (fullNumber: string) => Promise<unknown>,
    onStart?: () => void,
    mobileNumber = step.mobileNumber,
  ): Promise<Sent> {
    if (isSending.current) return {};
    isSending.current = true;
    const isHere = sameShopper();
    if (!isOpening) host.onLoading?.(true);
    onStart?.();
    const sent: Sent = await call(host.locale.isdCode + mobileNumber).then(
      (answer) => ({ answer: answer as OtpAnswer }),
      (error: Error) => ({ error }),
    );
    isSending.current = false;
    setOpening(false);
    host.onLoading?.(false);
    if (!isHere()) return {};
    if (sent.answer) otpResponseHandler(sent.answer, mobileNumber);
    if (sent.error) {
      host.onSubmitError?.(sent.error);
      AlertHelper.error({ message: sent.error.message });
    }
    return sent;
  }

  const request = (isAffirmed: boolean) => (number: string) => calls.request(number, isAffirmed);
  const open = useEffectEvent(() => isOpening && send(request(false)));
  useEffect(() => void open(), []);

  return {
    ...step,
    finalText,
    isOpening,
    submitNumber: (mobileNumber: string) => send(request(false), host.onSubmitClick, mobileNumber),
    /** The shopper accepts that the number moves to this account. */
    affirmNumber: (onChosen?: () => void) => send(request(true), onChosen),
    changeNumber(onChosen?: () => void): void {
      onChosen?.();
      enter(CONFIRM_MOBILE, '');
    },
    /** Until a first code has gone out, nobody has been asked whether the number may move. */
    resend: () => send((number) => calls.resend(number, step.didRequestOTP), host.onResendOTPClick),
    verify: async (code: string): Promise<Sent> =>
      host.isViewPartOfDetail && !host.orderId
        ? {}
        : send((number) => calls.verify(number, code), host.onSubmitOTPClick),
  };
}
