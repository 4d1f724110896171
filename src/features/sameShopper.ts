import { ConfigHelper } from '#/config/ConfigHelper';
import { StoreProviderService } from '#/events/StoreProviderService';
import { UserSelector } from './user/UserSelector';

function customer(): string | undefined {
  const state = StoreProviderService.getStore()?.getState();
  return state && UserSelector.isUserLoggedIn(state) ? UserSelector.getToken(state)?.username : undefined;
}

/** Gives the test of whether whoever shops now is still here. So is a guest who has signed in since. */
export function sameShopper(): () => boolean {
  const [asker, country] = [customer(), ConfigHelper.getCountryCode()];
  return () => ConfigHelper.getCountryCode() === country && (asker === undefined || customer() === asker);
}
