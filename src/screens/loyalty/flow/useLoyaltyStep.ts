import { useEffect, useEffectEvent } from 'react';
import { useOnFocus } from '#/components/hooks/useOnFocus';
import { GAActions } from '#/events/GAActions';
import { GALabel } from '#/events/GALabel';
import { LoyaltyActions } from '#/features/loyalty/LoyaltyActions';
import { I18nService } from '#/i18n/I18nService';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { linkingStates } from '../linkingStates';
import { LoyaltyReason } from './LoyaltyReason';
import type { LoyaltySource } from './LoyaltySource';
import type { LoyaltyStepParams } from './LoyaltyStepParams';
import { loyaltyEvents as events } from './loyaltyEvents';
import { type LoyaltyFlow, useLoyaltyFlow } from './useLoyaltyFlow';
import { useLoyaltyStore } from './useLoyaltyStore';

interface Step extends Pick<LoyaltyStepParams, 'isCreatingAccount'> {
  /** The claim and the error screen are both "found". */
  readonly step: 'code' | 'found' | 'create';
  readonly screenName?: string;
  readonly viewAction?: string;
  readonly isVerified?: boolean;
}

/** A screen above the hub. It works on the account to link, and ends by going back to the hub. */
export function useLoyaltyStep({
  step,
  screenName,
  viewAction,
  isVerified,
  isCreatingAccount = false,
}: Step) {
  const navigation = useAppNavigation();
  const { dispatch, report, toLink, profile, shouldRefresh } = useLoyaltyStore();
  const hit = () => events.hit(toLink());

  function returnToHub(): void {
    dispatch(LoyaltyActions.refreshLoyalty());
    navigation.navigate(RouteNames.loyaltyNew);
  }

  const flow: LoyaltyFlow = useLoyaltyFlow({
    isVerified,
    handlePress(source) {
      if (source !== 'requestOTP') report(hit(), events.clicked(screenName, source));
    },
    handleSuccess(answer, source) {
      if (source === 'verifyOTP') report(events.profile(profile()?.overview));
      dispatch(LoyaltyActions.saveLoyaltyToLink(answer));
      switch (linkingStates.of(answer).from[step]) {
        case 'hub':
          return returnToHub();
        case 'found':
          return flow.openFound(answer, { isCreatingAccount });
        case 'code':
          return navigation.push(RouteNames.loyaltyNewOTP, { isCreatingAccount: true });
        case 'back':
          dispatch(LoyaltyActions.refreshLoyalty());
          return navigation.goBack();
      }
    },
    handleError({ reason }, source) {
      report(hit(), events.failed(reason));
      if (source === 'verifyOTP') report(events.event(screenName, GAActions.ctaClick, GALabel.otpError));
      if (step === 'code' && reason === LoyaltyReason.tooManyCodes) returnToHub();
    },
  });

  const reportView = useEffectEvent(() => {
    const viewed = events.event(screenName, viewAction ?? GAActions.view, GALabel.na);
    if (screenName) report(events.screen(screenName), hit(), viewed);
  });
  useEffect(() => reportView(), []);

  // The create screen has come back with an account: there is nothing left to claim or to explain.
  useOnFocus(() => {
    if (step === 'found' && shouldRefresh() && linkingStates.hasJoined(toLink())) returnToHub();
  });

  return {
    flow,
    title: I18nService.t(isCreatingAccount ? 'myAccount:veloraCreateAccountTitle' : 'screenTitle:linkVelora'),
    abandon: (source: LoyaltySource = 'close') =>
      linkingStates.hasJoined(toLink()) ? returnToHub() : flow.unlink(returnToHub, source),
  };
}
