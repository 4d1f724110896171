import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { OtpOriginSource } from '#/api/OtpOriginSource';
import { MobileNumberViewMode } from '#/components/mobileNumber/MobileNumberViewMode';
import { LoyaltyUtils } from '#/features/loyalty/LoyaltyUtils';
import { UserActions } from '#/features/user/UserActions';
import { NavigationUtils } from '#/links/NavigationUtils';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { resumeCaller } from '../auth/resumeCaller';
import type { ConfirmMobileNumberParams } from './ConfirmMobileNumberParams';
import { authFlowOf, confirmMobileEvents, phoneInProfile } from './confirmMobileEvents';

/** What the screen does around its view: reporting, and letting the caller go on, verified or not. */
export function useConfirmMobileNumber(navigation: AppNavigation, params: ConfirmMobileNumberParams) {
  const dispatch = useDispatch();
  const [isLoading, setLoading] = useState(false);
  const [viewMode, setViewMode] = useState(params.viewMode ?? MobileNumberViewMode.CONFIRM_MOBILE);
  // An event can follow a change of mode before the next draw.
  const shownMode = useRef(viewMode);
  const events = confirmMobileEvents(dispatch, params, () => shownMode.current);
  const flow = authFlowOf(params);

  // The code form is reported once its code has been sent.
  const open = useEffectEvent(() => viewMode !== MobileNumberViewMode.VERIFY_MOBILE && events.viewed());
  useEffect(() => void open(), []);

  function dismissScreen(): void {
    if (!navigation.isFocused()) return; // an answer that comes after the shopper has left
    if (params.callback && !params.isFromVelora) {
      params.callback();
      return;
    }
    if (!params.isFromVelora) params.onDismissCallback?.();
    if (flow === 'signIn' && !params.isFromSignUp) navigation.goBack();
    else NavigationUtils.closeModalNavigation(navigation);
    resumeCaller(params, 'onBuyNowCallback', 'onCallback');
  }

  return {
    viewMode,
    isLoading,
    close(): void {
      events.closed();
      dismissScreen();
    },
    ofView: {
      ...events.ofView,
      dismissScreen,
      onVerifyLaterInAlertClick: dismissScreen,
      onLoading: setLoading,
      updateMode(mode: MobileNumberViewMode): void {
        shownMode.current = mode;
        setViewMode(mode);
        events.viewed();
      },
      onMobileNumberVerified(): void {
        if (flow) dispatch(UserActions.fetchUserProfile());
        const isNewlyIn = flow || params.otpOriginSource === OtpOriginSource.ORDER_CONFIRMATION;
        if (isNewlyIn && !params.fromBasket) {
          setLoading(true);
          LoyaltyUtils.presentLoyaltyPopUpViewIfNeeded(navigation, () => setLoading(false));
        }
        dispatch(phoneInProfile());
      },
    },
  };
}
