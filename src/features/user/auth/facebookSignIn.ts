import { AlertHelper } from '#/alerts/AlertHelper';
import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import type { UserTokenRecord } from '#/api/UserTokenRecord';
import { ApiClientError } from '#/http/ApiClientError';
import { I18nService } from '#/i18n/I18nService';
import { facebookLogin } from '#/platform/vendors/facebookLogin';
import { ATTTrackingManager } from '#/utils/ATTTrackingManager';

const noDetails = 'facebookBasicDetailsPermissionsError';
const noEmail = 'facebookEmailPermissionsError';
const noTracking = 'facebookTrackingRefused';

async function askFacebook(): Promise<[accessToken: string, email: string]> {
  // Without tracking, an iPhone is given a token that Facebook itself takes for no valid one.
  if (!(await ATTTrackingManager.getInstance().promptForATTTrackingPermission()))
    throw new ApiClientError(noTracking);
  // The last login on this phone may have been somebody else's.
  facebookLogin.logOut();
  const { isCancelled, grantedPermissions } = await facebookLogin.logIn(['public_profile', 'email']);
  if (isCancelled) throw new ApiClientError(noDetails);
  if (!grantedPermissions?.includes('email')) throw new ApiClientError(noEmail);
  const accessToken = await facebookLogin.currentAccessToken();
  if (!accessToken) throw new ApiClientError(noDetails);
  const me = await facebookLogin.read('/me', accessToken, 'id, email, name').catch(() => {
    throw new ApiClientError(noDetails);
  });
  // The address is the customer's name in every later call.
  if (typeof me?.email !== 'string' || me.email === '') throw new ApiClientError(noEmail);
  return [accessToken, me.email];
}

/** The shop's tokens for the shopper's Facebook account. A failure is told to `onFailure`, then to the shopper. */
export const facebookSignIn = (onFailure: (error: Error) => void): Promise<UserTokenRecord | undefined> =>
  askFacebook()
    .then((identity) => HybrisAuthenticationService.loginWithFacebook(...identity))
    .catch((error: Error) => {
      onFailure(error);
      const key = ([noDetails, noEmail, noTracking] as const).find((known) => known === error.message);
      AlertHelper.showAlert(
        I18nService.t('myAccount:facebookLoginError'),
        I18nService.t(`myAccount:${key ?? 'facebookLoginFailedRetry'}`),
        { text: I18nService.t('discovery:close') },
      );
      return undefined;
    });
