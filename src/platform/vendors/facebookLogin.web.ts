import type { FacebookLogin } from './facebookLogin';

/** The browser plays Facebook. Its address can name another ending: `?facebook=cancelled` or `withoutEmail`. */
const ending = new URLSearchParams(location.search).get('facebook');
const email = 'facebook.shopper@example.com';

export const facebookLogin: FacebookLogin = {
  isAvailable: () => true,
  logOut: () => undefined,
  logIn: async (permissions) => ({ isCancelled: ending === 'cancelled', grantedPermissions: permissions }),
  // Only the sandbox takes this for a token.
  currentAccessToken: async () => `played:${email}`,
  read: async () => (ending === 'withoutEmail' ? {} : { email }),
};
