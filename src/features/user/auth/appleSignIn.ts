import { AlertHelper } from '#/alerts/AlertHelper';
import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import type { UserTokenRecord } from '#/api/UserTokenRecord';
import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { appleLogin } from '#/platform/vendors/appleLogin';

export const appleErrorCodes = {
  cancelled: 'ERR_REQUEST_CANCELED',
  failed: 'ERR_REQUEST_FAILED',
  invalid: 'ERR_INVALID_RESPONSE',
  unknown: 'ERR_REQUEST_UNKNOWN',
  notHandled: 'ERR_REQUEST_NOT_HANDLED',
} as const;

export const appleAuthState = { authorized: 1 } as const;

const messageKeys: Readonly<Record<string, string | undefined>> = {
  [appleErrorCodes.cancelled]: 'appleBasicDetailsPermissionsError',
  [appleErrorCodes.failed]: 'appleAuthenticationFailedError',
  [appleErrorCodes.invalid]: 'appleAuthenticationUnknownError',
  [appleErrorCodes.unknown]: 'appleAuthenticationUnknownError',
  [appleErrorCodes.notHandled]: 'appleAuthenticationUnknownError',
};

const showAlert = (key: string) =>
  AlertHelper.showAlert(
    ConfigHelper.getAppleSignInErrorMessages('appleLoginError'),
    ConfigHelper.getAppleSignInErrorMessages(key),
    { text: I18nService.t('discovery:close') },
  );

/** The backend checks the token's signature; here it only tells whose it is. */
function emailIn(identityToken: string): string {
  const bytes = atob(identityToken.split('.')[1].replace(/-/g, '+').replace(/_/g, '/'));
  const escaped = [...bytes].map((byte) => `%${byte.charCodeAt(0).toString(16).padStart(2, '0')}`);
  const { email } = JSON.parse(decodeURIComponent(escaped.join('')));
  // The address is the customer's name in every later call.
  if (!email) throw new Error('appleBasicDetailsPermissionsError');
  return email;
}

/** Apple tells a name only once. Until the shop has it, it is kept here by the Apple account's `user`. */
const names = new Map<string, readonly [fullName: string, firstName: string]>();

async function askApple() {
  const { user, identityToken, authorizationCode, fullName: name } = await appleLogin.logIn();
  if (name?.givenName && name.familyName)
    names.set(user, [`${name.givenName} ${name.familyName}`, name.givenName]);
  if (typeof identityToken !== 'string' || typeof authorizationCode !== 'string') return undefined;
  const email = emailIn(identityToken);
  if (!appleLogin.isEmulator() && (await appleLogin.credentialState(user)) !== appleAuthState.authorized) {
    showAlert('appleNotAuthenticated');
    return undefined;
  }
  const [fullName, firstName] = names.get(user) ?? ['', ''];
  // Sent again, it would undo a name that was changed since.
  const forgetName = () => void names.delete(user);
  return [identityToken, authorizationCode, email, fullName, firstName, forgetName] as const;
}

/** The shop's tokens for the shopper's Apple account. A failure is told to `onFailure`, then to the shopper. */
export async function appleSignIn(onFailure: (error: Error) => void): Promise<UserTokenRecord | undefined> {
  const failed = (keyOf: (error: Error & { code?: string }) => string) => (error: Error) => {
    onFailure(error);
    showAlert(keyOf(error));
    return undefined;
  };
  const identity = await askApple().catch(failed(({ code = '', message }) => messageKeys[code] ?? message));
  return (
    identity &&
    HybrisAuthenticationService.loginWithApple(...identity).catch(
      failed(({ message }) =>
        message === 'apple.unable.to.signin' ? 'appleAuthenticationUnknownError' : 'appleLoginFailedRetry',
      ),
    )
  );
}
