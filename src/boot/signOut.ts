import type { Store } from 'redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { StoreProviderService } from '#/events/StoreProviderService';
import { ask } from '#/features/ask';
import { UserActions } from '#/features/user/UserActions';
import { UserSelector } from '#/features/user/UserSelector';
import { I18nService } from '#/i18n/I18nService';
import type { PlainTextKey } from '#/i18n/Translate';
import { NavigationService } from '#/navigation/NavigationService';
import { BootUpSystemService } from './BootUpSystemService';

type Shop = Store<Parameters<typeof UserSelector.getToken>[0]>;

const untilConnected = ({ subscribe }: Shop): Promise<void> =>
  new Promise((done) => {
    const look = () => {
      if (!StoreProviderService.isNetworkConnected()) return;
      stop();
      done();
    };
    const stop = subscribe(look);
    look();
  });

/** The shop's own content, for whoever shops by now. Without a line nobody could become a guest yet. */
async function openShop(store: Shop): Promise<void> {
  const { onAuthCallback } = BootUpSystemService;
  const isAnybodyHere = () => !!UserSelector.getToken(store.getState());
  if (!isAnybodyHere()) await untilConnected(store);
  if (isAnybodyHere()) await onAuthCallback();
  else store.dispatch(UserActions.refreshTokens({ callback: onAuthCallback, initialCall: true }));
}

/**
 * The customer's own way out, from wherever they take it: no tab keeps a page of theirs, and the shop opens for a
 * guest. False when they are still signed in, or somebody else is by now.
 */
export async function signOut(
  store: Shop,
  message: PlainTextKey = 'myAccount:signOutWithCountrySwitch',
): Promise<boolean> {
  NavigationService.resetTabs();
  const hasEnded = await ask<boolean>(store.dispatch, (tell) =>
    UserActions.logoutUser({ callback: () => tell(true) }),
  );
  if (!hasEnded) return false;
  openShop(store);
  if (UserSelector.isUserLoggedIn(store.getState())) return false;
  AlertHelper.success({ message: I18nService.t(message) });
  return true;
}
