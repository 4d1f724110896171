import type { Dispatch } from 'redux';
import type { OtpOriginSource } from '#/api/OtpOriginSource';
import { OtpStatus } from '#/api/OtpStatus';
import type { ConfirmMobileNumberProps } from '#/components/mobileNumber/ConfirmMobileNumberProps';
import { MobileNumberViewMode } from '#/components/mobileNumber/MobileNumberViewMode';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { GAActions } from '#/events/GAActions';
import { GACustomDimensionKey } from '#/events/GACustomDimensionKey';
import { GACustomDimensionValue } from '#/events/GACustomDimensionValue';
import { GAEvents } from '#/events/GAEvents';
import { GALabel } from '#/events/GALabel';
import { SignInType } from '#/events/SignInType';
import { type AuthFlow, authEvents } from '../auth/authEvents';
import type { ConfirmMobileNumberParams } from './ConfirmMobileNumberParams';

const flows: Partial<Record<OtpOriginSource, AuthFlow>> = { SIGN_IN: 'signIn', SIGN_UP: 'signUp' };
const inUse = { signIn: GAEvents.signinNumberInUse, signUp: GAEvents.signupNumberInUse };

/** The sign-in or sign-up that the confirmation is a step of. */
export const authFlowOf = ({ otpOriginSource }: ConfirmMobileNumberParams) =>
  otpOriginSource && flows[otpOriginSource];

export const phoneInProfile = () =>
  AnalyticsActions.setCustomDimension({
    key: GACustomDimensionKey.phoneProfile,
    value: GACustomDimensionValue.yes,
  });

/** What the screen reports; `shownMode` is asked as each event goes out. */
export function confirmMobileEvents(
  dispatch: Dispatch,
  params: ConfirmMobileNumberParams,
  shownMode: () => MobileNumberViewMode,
) {
  const flow = authFlowOf(params);
  const categories = {
    CONFIRM_MOBILE: GAEvents.addPhone,
    VERIFY_MOBILE: GAEvents.phoneVerification,
    MOBILE_IN_USE: flow ? inUse[flow] : GAEvents.profileNumberInUse,
  };
  const track = (eventAction: string, eventLabel: string) => {
    if (flow)
      authEvents(dispatch, flow, params.fromBasket).setDimensions(params.loginType ?? SignInType.email);
    dispatch(AnalyticsActions.trackEvent({ event: categories[shownMode()], eventAction, eventLabel }));
  };
  const click = (label: string) => () => track(GAActions.click, label);
  return {
    viewed: () => track(GAActions.view, GALabel.na),
    closed: () =>
      track(
        shownMode() === MobileNumberViewMode.VERIFY_MOBILE ? GAActions.close : GAActions.click,
        GALabel.close,
      ),
    ofView: {
      onSubmitClick: click(GALabel.update),
      onSubmitOTPClick: () => track(GAActions.actionSubmitOTPClick, GALabel.confirm),
      onResendOTPClick: () => track(GAActions.resendOTPClick, GALabel.resend),
      onForceUpdateMobileNumber: click(GALabel.update),
      onCreateAccountWithDiffNumber: click(GALabel.createAccountDiffNumber),
      onCreateAccountWithSameNumber: click(GALabel.createAccountSameNumber),
      onChangeMobileNumber: click(GALabel.changeNumber),
      onSubmitError({ message }) {
        if (message === OtpStatus.WRONG_OTP) track(GAActions.error, GALabel.wrongOtp);
        track(GAActions.error, message);
      },
    } satisfies Partial<ConfirmMobileNumberProps>,
  };
}
