import { AlertHelper } from '#/alerts/AlertHelper';
import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import type { PlainTextKey } from '#/i18n/Translate';
import { trackingPermission } from '#/platform/device/trackingPermission';
import { type AppleLogin, appleLogin } from '#/platform/vendors/appleLogin';
import { type FacebookLogin, facebookLogin } from '#/platform/vendors/facebookLogin';
import { startShop } from '#/testing/startShop';
import { UserSelector } from '../UserSelector';
import { appleErrorCodes } from './appleSignIn';
import { withAuth } from './withAuth';

const email = 'noor@example.com';
/**
 * Has the three parts of a signed token, but only the middle one is real. That is enough, since
 * the app reads the address from it and leaves the signature to the backend.
 */
const tokenWith = (claims: object) =>
  `head.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.sign`;
/**
 * The name claim tests the decoding. Its Arabic letters take two bytes each, and the signs after
 * them bring out the characters that base64url writes differently: the space and two tildes become
 * "IH5-", the last tilde and two question marks "fj8_". Without the replacements in `emailIn`,
 * `atob` would reject them.
 */
const credential = {
  user: 'noor',
  identityToken: tokenWith({ email, name: 'نور ~~~???' }),
  authorizationCode: 'code',
  fullName: { givenName: 'Noor', familyName: 'Salem' },
};
/**
 * Lays a change over the full credential, so a case names only what differs.
 */
const answering = (change: object) => ({ logIn: async () => ({ ...credential, ...change }) });
/**
 * The error has a code but an empty message, so the alert can only have been chosen by the code.
 */
const failing = (code: string) => ({ logIn: () => Promise.reject(Object.assign(new Error(), { code })) });

/** A guest on a phone whose partners answer well, but for these changes. */
async function guest(
  facebook: Partial<FacebookLogin> = {},
  apple: Partial<AppleLogin> = {},
  mayTrack = true,
) {
  trackingPermission.ask = async () => mayTrack;
  const { store, sandbox } = await startShop({ isCustomer: false });
  Object.assign(facebookLogin, {
    logOut: jest.fn(),
    // Grants whatever was asked for, so the email permission is there by default.
    logIn: async (grantedPermissions) => ({ isCancelled: false, grantedPermissions }),
    currentAccessToken: async () => `played:${email}`,
    read: async () => ({ email }),
    ...facebook,
  } satisfies Partial<FacebookLogin>);
  // The later sources win: the case's own changes come last and may replace the login, the
  // credential state or the emulator check.
  Object.assign(
    appleLogin,
    answering({}),
    { credentialState: async () => 1, isEmulator: () => false },
    apple,
  );
  // The spy outlives a single test, so calls counted by an earlier one are cleared. The empty
  // implementation keeps real alerts from opening.
  const alert = jest.spyOn(AlertHelper, 'showAlert').mockReset().mockImplementation();
  const profile = () => UserSelector.getUserProfile(store.getState());
  // `onAuthSuccess` returns the profile, so the mock's results hold it as it was at the moment of
  // the call. This is how the tests prove that the profile came first.
  const host = { onAuthSuccess: jest.fn(profile), onAuthFailure: jest.fn() };
  // Keeps the second argument, the message, and drops the title and button.
  const alerts = () => alert.mock.calls.map(([, message]) => message);
  return { ...withAuth(store.dispatch, host), ...host, sandbox, alerts };
}

test('Facebook signs in anew, and the screen hears of it once the profile is there', async () => {
  const shop = await guest();
  await shop.facebookLogin();
  // An earlier login on the phone is ended before the new one.
  expect(facebookLogin.logOut).toHaveBeenCalled();
  expect(shop.onAuthSuccess.mock.calls).toEqual([[{ isFbUser: true }]]);
  expect(shop.onAuthSuccess.mock.results[0].value).toMatchObject({ uid: email });
});

// Half a name is not stored, so '' is sent. The case relies on the one before it: both use the
// Apple user 'noor', and names are kept for the whole module, so the first sign-in must have
// dropped its name on success. On an emulator the credential state of 0 is not even asked for.
test.each([
  ['a whole name', {}, 'Noor Salem'],
  ['half a name', answering({ fullName: { givenName: 'Noor', familyName: null } }), ''],
  [
    'an emulator, which knows no credential',
    { isEmulator: () => true, credentialState: async () => 0 },
    'Noor Salem',
  ],
])('Apple signs in with %s', async (_, apple, name) => {
  const shop = await guest({}, apple);
  await shop.appleLogin();
  expect(shop.onAuthSuccess.mock.calls).toEqual([[{ isAppleUser: true }]]);
  expect(shop.onAuthSuccess.mock.results[0].value).toMatchObject({ uid: email, name });
});

test('a name that Apple tells once goes along until the shop has taken that account, and no longer', async () => {
  // An empty code is still a string, so it passes the app's own check and is refused by the shop,
  // which leaves the name waiting.
  const shop = await guest({}, answering({ authorizationCode: '' }));
  await shop.appleLogin();
  // None of these logins brings a name. 'sara' has none stored, the first 'noor' still sends the
  // one kept from the refused try, and the second finds it gone.
  for (const user of ['sara', 'noor', 'noor']) {
    Object.assign(appleLogin, answering({ user, fullName: null }));
    await shop.appleLogin();
  }
  const sent = await shop.sandbox.requests('login/apple');
  // One entry for each request in the order sent: the refused one, then the three of the loop.
  const names = ['Noor Salem', '', 'Noor Salem', ''];
  expect(sent).toMatchObject(names.map((fullName) => ({ query: { fullName } })));
});

// The first five cases stop before the shop is asked and have a text of their own. The last is
// refused by the shop and gets the general advice to try again.
test.each<[string, Partial<FacebookLogin>, PlainTextKey]>([
  [
    'is cancelled',
    { logIn: async () => ({ isCancelled: true }) },
    'myAccount:facebookBasicDetailsPermissionsError',
  ],
  [
    'may not tell the address',
    { logIn: async () => ({ isCancelled: false, grantedPermissions: ['public_profile'] }) },
    'myAccount:facebookEmailPermissionsError',
  ],
  ['knows no address', { read: async () => ({}) }, 'myAccount:facebookEmailPermissionsError'],
  [
    'has no token',
    { currentAccessToken: async () => undefined },
    'myAccount:facebookBasicDetailsPermissionsError',
  ],
  [
    'does not say who it is',
    { read: () => Promise.reject({}) },
    'myAccount:facebookBasicDetailsPermissionsError',
  ],
  [
    'gives a token that the shop refuses',
    { currentAccessToken: async () => 'x' },
    'myAccount:facebookLoginFailedRetry',
  ],
])('when Facebook %s, the guest stays a guest and is told', async (_, facebook, key) => {
  const shop = await guest(facebook);
  await shop.facebookLogin();
  expect(shop.alerts()).toEqual([I18nService.t(key)]);
  expect(shop.onAuthFailure).toHaveBeenCalledTimes(1);
  // Asks the service itself, so a token stored in spite of the failure would show.
  expect(await HybrisAuthenticationService.isLoggedUser()).toBe(false);
});

test('an iPhone that may not track is shown another way, and Facebook is not asked', async () => {
  const shop = await guest({}, {}, false);
  await shop.facebookLogin();
  expect(shop.alerts()).toEqual([I18nService.t('myAccount:facebookTrackingRefused')]);
  expect(shop.onAuthFailure).toHaveBeenCalledTimes(1);
  // Permission is asked before anything else, so a refusal leaves even the previous Facebook login
  // untouched.
  expect(facebookLogin.logOut).not.toHaveBeenCalled();
});

// The last column counts calls of `onAuthFailure`. Thrown errors give 1. A withdrawn credential
// shows an alert but ends without an error, and a missing token ends silently, so both give 0.
test.each([
  ['is cancelled', failing(appleErrorCodes.cancelled), ['appleBasicDetailsPermissionsError'], 1],
  ['fails', failing(appleErrorCodes.failed), ['appleAuthenticationFailedError'], 1],
  ['knows no address', answering({ identityToken: tokenWith({}) }), ['appleBasicDetailsPermissionsError'], 1],
  [
    'gives what the shop refuses',
    answering({ authorizationCode: '' }),
    ['appleAuthenticationUnknownError'],
    1,
  ],
  ['has withdrawn its leave', { credentialState: async () => 0 }, ['appleNotAuthenticated'], 0],
  ['gives no token', answering({ identityToken: null }), [], 0],
])('when Apple %s, the guest stays a guest', async (_, apple, keys, failures) => {
  const shop = await guest({}, apple);
  await shop.appleLogin();
  expect(shop.alerts()).toEqual(keys.map(ConfigHelper.getAppleSignInErrorMessages));
  // Expected and shown texts come from the same lookup, so a key whose text is '' would match
  // itself above; this line catches it.
  expect(shop.alerts()).not.toContain('');
  expect(shop.onAuthFailure).toHaveBeenCalledTimes(failures);
  expect(await HybrisAuthenticationService.isLoggedUser()).toBe(false);
});
