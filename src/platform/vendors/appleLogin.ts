import { platformOS } from '../device/platformOS';
import { buildSettings } from '../settings/buildSettings';

export interface AppleCredential {
  readonly user: string;
  readonly identityToken: string | null;
  readonly authorizationCode: string | null;
  /** Apple tells the name at the first sign-in only. */
  readonly fullName: { readonly givenName: string | null; readonly familyName: string | null } | null;
}

export interface AppleLogin {
  isAvailable(): boolean;
  /** Asks for the e-mail address and the name. A failure carries a `code`. */
  logIn(): Promise<AppleCredential>;
  credentialState(user: string): Promise<number>;
  isEmulator(): boolean;
}

const library = () => require('expo-apple-authentication') as typeof import('expo-apple-authentication');

export const appleLogin: AppleLogin = {
  // Every iPhone that runs the app knows this sign-in.
  isAvailable: () => platformOS() === 'ios' && buildSettings.APPLE_TEAM_ID !== undefined,
  logIn() {
    const { signInAsync, AppleAuthenticationScope: Scope } = library();
    return signInAsync({ requestedScopes: [Scope.EMAIL, Scope.FULL_NAME] });
  },
  credentialState: (user) => library().getCredentialStateAsync(user),
  isEmulator: () => !(require('expo-device') as typeof import('expo-device')).isDevice,
};
