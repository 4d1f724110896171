import { platformOS } from '../device/platformOS';
import { buildSettings } from '../settings/buildSettings';
import { appleLogin } from './appleLogin';

export interface FacebookLogin {
  isAvailable(): boolean;
  logOut(): void;
  logIn(permissions: string[]): Promise<{ isCancelled: boolean; grantedPermissions?: string[] }>;
  currentAccessToken(): Promise<string | undefined>;
  /** Asks Facebook's graph for these fields. */
  read(path: string, accessToken: string, fields: string): Promise<Record<string, unknown> | undefined>;
}

/** It throws as it loads in a build that was made without it. */
const library = () => require('react-native-fbsdk-next') as typeof import('react-native-fbsdk-next');

export const facebookLogin: FacebookLogin = {
  // Apple takes no app that offers this sign-in without its own.
  isAvailable: () =>
    buildSettings.FACEBOOK_APP_ID !== undefined && (platformOS() === 'android' || appleLogin.isAvailable()),
  logOut: () => library().LoginManager.logOut(),
  logIn: (permissions) => library().LoginManager.logInWithPermissions(permissions),
  currentAccessToken: async () => (await library().AccessToken.getCurrentAccessToken())?.accessToken,
  read: (path, accessToken, fields) =>
    new Promise((resolve, reject) => {
      const { GraphRequest, GraphRequestManager } = library();
      const request = new GraphRequest(
        path,
        { accessToken, parameters: { fields: { string: fields } } },
        (error, result) => (error ? reject(error) : resolve(result)),
      );
      new GraphRequestManager().addRequest(request).start();
    }),
};
