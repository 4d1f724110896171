import { NativeModules } from 'react-native';

interface PushModule {
  promptForPushNotificationPermission(answer: (granted: boolean) => void): void;
}

/** Shows the phone's question whether this app may send notifications. A build without the push module asks nothing. */
export const askForPushPermission = (): Promise<boolean> =>
  new Promise((resolve) => {
    const push: PushModule | undefined = NativeModules.Onesignal;
    if (push) push.promptForPushNotificationPermission(resolve);
    else resolve(false);
  });
