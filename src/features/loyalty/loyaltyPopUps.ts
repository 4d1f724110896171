import { ConfigHelper } from '#/config/ConfigHelper';
import { StoreProviderService } from '#/events/StoreProviderService';
import { AccountEnquiryStatus } from '#/models/AccountEnquiryStatus';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { UserSelector } from '../user/UserSelector';
import type { LoyaltyAnswer } from './LoyaltyAnswer';
import { LoyaltyService } from './LoyaltyService';

type WithUser = Parameters<typeof UserSelector.getUserProfile>[0];

function profile() {
  const state = StoreProviderService.getStore()?.getState() as WithUser | undefined;
  return state && UserSelector.getUserProfile(state);
}

const shouldDoLoyaltyLookUp = (): boolean =>
  ConfigHelper.shouldEnableVeloraPopupFlowChanges() &&
  !!profile()?.overview?.loyalty?.canLookUpLoyaltyAccount;

const displayVeloraPopupAccountFound = (
  lookupResponse: LoyaltyAnswer,
  navigation: AppNavigation,
  params?: object,
) => navigation.navigate(RouteNames.veloraPopupAccountFoundScreen, { lookupResponse, ...params });

const displayVeloraPopupBecomeMember = (navigation: AppNavigation, params?: object) =>
  navigation.navigate(RouteNames.veloraPopupBecomeMemberScreen, { ...params });

function nextPopupRouteForDisplay(answer: LoyaltyAnswer, navigation: AppNavigation, params?: object): void {
  if (answer.accountEnquiryResult === AccountEnquiryStatus.UnLinkedAccount)
    displayVeloraPopupAccountFound(answer, navigation, params);
  else if (answer.accountEnquiryResult === AccountEnquiryStatus.NoAccount)
    displayVeloraPopupBecomeMember(navigation, params);
}

/** What the programme offers a customer who has just signed in. */
export const loyaltyPopUps = {
  shouldDoLoyaltyLookUp,
  nextPopupRouteForDisplay,
  displayVeloraPopupAccountFound,
  displayVeloraPopupBecomeMember,

  /** `onDone` hears whether the programme answered. The pop-up opens also when the caller has closed by then. */
  presentLoyaltyPopUpViewIfNeeded(
    navigation: AppNavigation,
    onDone?: (isAnswered: boolean) => void,
    params?: object,
  ): void {
    if (!shouldDoLoyaltyLookUp()) {
      onDone?.(false);
      return;
    }
    const customer = profile()?.displayUid;
    LoyaltyService.lookUpLoyaltyAccount().then(
      (answer) => {
        onDone?.(true);
        // The answer holds a name and a card: not for whoever has the phone after a sign-out.
        if (profile()?.displayUid === customer) nextPopupRouteForDisplay(answer, navigation, params);
      },
      () => onDone?.(false),
    );
  },
};
