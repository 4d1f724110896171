import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { GAActions } from '#/events/GAActions';
import { GAEvents } from '#/events/GAEvents';
import { GALabel } from '#/events/GALabel';
import { LoyaltyActions } from '#/features/loyalty/LoyaltyActions';
import { LoyaltyService } from '#/features/loyalty/LoyaltyService';
import { I18nService } from '#/i18n/I18nService';
import { NavigationUtils } from '#/links/NavigationUtils';
import { useAppNavigation } from '#/navigation/AppNavigation';

const offers = {
  Link: {
    event: GAEvents.loyaltyLinkPopup,
    label: GALabel.linkAccount,
    successAction: GAActions.popupLink,
    errorLabel: GALabel.veloraLinkErrorGeneric,
    call: async () => (await LoyaltyService.popupClaimLoyaltyAccount()).linkingSuccessful,
  },
  Create: {
    event: GAEvents.loyaltyCreateNewPopup,
    label: GALabel.labelCreateNew,
    successAction: GAActions.createNew,
    errorLabel: GALabel.veloraCreateErrorGeneric,
    call: async () => (await LoyaltyService.popupCreateLoyaltyAccount()).accountCreationInitiated,
  },
};

const tracked = (event: string, eventAction: string, eventLabel: string) =>
  AnalyticsActions.trackEvent({ event, eventAction, eventLabel });

export type PopUp = ReturnType<typeof usePopUp>;

/** An offer after signing in: to link the account that was found, or to create one. */
export function usePopUp(kind: keyof typeof offers) {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { event, label, successAction, errorLabel, call } = offers[kind];
  const close = () => NavigationUtils.closeModalNavigation(navigation);
  const clicked = (what: string) => dispatch(tracked(event, GAActions.ctaClick, what));
  useEffect(() => void dispatch(tracked(event, GAActions.view, GALabel.na)), [dispatch, event]);

  function failed(why: string): void {
    AlertHelper.error({ title: '', message: I18nService.t(`myAccount:veloraPopup${kind}AccountError`) });
    dispatch(tracked(GAEvents.loyaltyPopupError, GAActions.view, why));
  }
  function succeeded(): void {
    AlertHelper.success({ title: '', message: I18nService.t(`myAccount:veloraPopup${kind}AccountSuccess`) });
    dispatch(tracked(GAEvents.loyaltySuccess, successAction, GALabel.na));
    // The hub may lie beneath, in a step that is past.
    dispatch(LoyaltyActions.refreshLoyalty());
    close();
  }

  const accept = useSingleRun(() => {
    clicked(label);
    return call().then(
      (isDone) => (isDone ? succeeded() : failed(errorLabel)),
      (error?: Error) => failed(error?.message ?? ''),
    );
  });

  return {
    accept,
    clicked,
    close,
    decline(what: string): void {
      clicked(what);
      close();
    },
  };
}
