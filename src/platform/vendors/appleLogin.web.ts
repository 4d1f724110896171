import { platformOS } from '../device/platformOS';
import type { AppleLogin } from './appleLogin';

/** The browser plays Apple on the iPhone's face. Its address can name an error: `?apple=ERR_REQUEST_CANCELED`. */
const code = new URLSearchParams(location.search).get('apple');
const claims = btoa(JSON.stringify({ email: 'apple.shopper@example.com' }));

export const appleLogin: AppleLogin = {
  isAvailable: () => platformOS() === 'ios',
  async logIn() {
    if (code) throw Object.assign(new Error(code), { code });
    return {
      user: 'played',
      // Only the sandbox takes a token without a signature.
      identityToken: `played.${claims}.`,
      authorizationCode: 'played',
      fullName: { givenName: 'Noor', familyName: 'Salem' },
    };
  },
  credentialState: async () => 1,
  isEmulator: () => false,
};
