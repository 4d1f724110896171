import { PermissionsAndroid } from 'react-native';

/** On Android a web page gets the camera only if the app has it already. Nobody waits for the answer. */
export function askForCamera(title: string, message: string): void {
  const reason = { title, message, buttonPositive: '', buttonNegative: '', buttonNeutral: '' };
  PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA, reason).catch(() => undefined);
}
