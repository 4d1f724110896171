import type { Task } from 'redux-saga';
import { delay, fork, join, race } from 'redux-saga/effects';
import { inBody, userCall } from '#/api/commerceCall';
import { StorageService } from '#/api/StorageService';
import { UserRepository } from '#/api/UserRepository';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { GACustomDimensionKey as Key } from '#/events/GACustomDimensionKey';
import { GACustomDimensionValue as Value } from '#/events/GACustomDimensionValue';
import type { ProfileOverview } from '#/models/ProfileOverview';
import { logger } from '#/utils/logger';
import { longestHold } from '../cart/longestHold';
import type { Callback } from '../Outcome';
import { latest, read, run, shopperRequest, tell, type Work, wait, waitForShopper } from '../workflow';
import { profileTurns } from './profileTurns';
import { UserActions } from './UserActions';
import { UserSelector } from './UserSelector';

/** Tells the trackers who is signed in. An empty value is not known and not sent. */
function* identify(overview: ProfileOverview): Work {
  const { customerId, loyalty, isUserProfilePhoneVerified, userLinkStatusForAnalytics } = overview;
  const loyaltyCardNumber = (yield* read(UserSelector.getUserProfile))?.loyaltyCardNumber;
  const dimensions = [
    [Key.signInType, yield* wait(StorageService.getAnalyticsForUserType())],
    [Key.loginStatus, (yield* read(UserSelector.isUserLoggedIn)) ? Value.loggedIn : Value.guest],
    [Key.phoneProfile, isUserProfilePhoneVerified ? Value.yes : Value.no],
    [Key.veloraOkToRedeem, loyalty && (loyalty.okToRedeem ? Value.yes : Value.no)],
    [Key.veloraLinkedStatus, userLinkStatusForAnalytics],
  ];
  yield* run([
    ...(customerId ? [AnalyticsActions.trackUserID({ value: customerId })] : []),
    ...(loyaltyCardNumber ? [AnalyticsActions.trackLoyaltyID({ value: loyaltyCardNumber })] : []),
    ...dimensions
      .filter(([, value]) => value)
      .map(([key, value]) => AnalyticsActions.setCustomDimension({ key, value })),
  ]);
}

function* loadOverview(): Work {
  try {
    const call = yield* wait(userCall({ fields: 'DEFAULT' }));
    const overview = yield* waitForShopper(UserRepository.getProfileOverview(inBody(call)));
    yield* run([UserActions.updateUserProfileOverview(overview)]);
    yield* identify(overview);
  } catch (error) {
    logger.error('Failed to fetch Profile Overview', error);
  }
}

/**
 * The profile is there already: whoever waits for the sign-in goes on without a fresh overview. One that comes late
 * still counts, as staff have their prices by it.
 */
function* fetchOverview({ callback }: { readonly callback?: Callback }): Work {
  const overview = (yield fork(loadOverview)) as Task;
  yield race([join(overview), delay(longestHold)]);
  tell(callback, { status: true, message: '' })();
}

export const profileWorkflow = [
  latest(
    UserActions.fetchUserProfile,
    shopperRequest(
      () => profileTurns.read(async () => UserRepository.getProfile(await userCall({ fields: 'DEFAULT' }))),
      (profile, { callback }) => [
        UserActions.fetchUserProfileSuccess(profile),
        UserActions.fetchUserProfileOverview(callback),
      ],
      ({ message }, { callback }) => [
        UserActions.fetchUserProfileFailure(message),
        tell(callback, { status: false, message }),
      ],
    ),
  ),
  latest(UserActions.fetchUserProfileOverview, fetchOverview),
];
