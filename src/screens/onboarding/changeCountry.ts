/*
 * Runs a change of country as one sequence: save the country, boot again, stop if a stop screen is
 * up, then settle the sign-in. That last step has three ways: log out, save the present token
 * again, or fetch new tokens. Each dispatches an action with a callback, which signInOutcome turns
 * into the promised result.
 */
import type { Dispatch } from 'redux';
import { QueueItService } from '#/api/QueueItService';
import { StorageService } from '#/api/StorageService';
import type { UserTokenRecord } from '#/api/UserTokenRecord';
import { BootUpSystemService } from '#/boot/BootUpSystemService';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { CommonActions } from '#/events/CommonActions';
import type { Outcome } from '#/features/Outcome';
import { UserActions } from '#/features/user/UserActions';
import type { Locale } from '#/i18n/Locale';
import { changesServer } from './enterCountry';
import { signInOutcome } from './signInOutcome';

interface Shopper {
  readonly token: UserTokenRecord | undefined;
  readonly isLoggedIn: boolean;
}

/**
 * Takes the running app to another country. The sign-in goes along unless it would be unknown there; the basket
 * never does. Nothing comes back when a stop screen has opened on the way.
 */
export async function changeCountry(
  code: string,
  locale: Locale,
  { token, isLoggedIn }: Shopper,
  dispatch: Dispatch,
): Promise<Outcome | undefined> {
  dispatch(AnalyticsActions.trackUserCountry({ value: code }));
  // Saved before the boot, so that whatever the boot reads from storage is already the new
  // country.
  await StorageService.saveUserCountryCode(code, locale);
  await BootUpSystemService.boot();
  // The new country stays saved here, but sign-in and basket are untouched.
  if (await BootUpSystemService.isStopped()) return undefined;
  QueueItService.tryEnqueue('country');
  await StorageService.setApplicationStateChangedFlag();

  if (changesServer(locale.country, code))
    return signInOutcome((callback) => dispatch(UserActions.logoutUser({ callback })));

  await StorageService.clearCart(isLoggedIn);
  // Reset before the token is saved; the other way round, the reset could undo the sign-in.
  dispatch(CommonActions.resetUserState());
  return signInOutcome((callback) =>
    dispatch(
      token
        ? UserActions.saveUserToken({ token: { ...token }, authCallback: callback })
        : UserActions.refreshTokens({ callback, initialCall: true }),
    ),
  );
}
