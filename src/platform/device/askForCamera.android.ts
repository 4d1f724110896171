import { PermissionsAndroid } from 'react-native';
import type { askForCamera as elsewhere } from './askForCamera';

/** On Android a web page gets the camera only if the app has it already. Nobody waits for the answer. */
export const askForCamera: typeof elsewhere = (title, message, buttonPositive) => {
  const reason = { title, message, buttonPositive };
  PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA, reason).catch(() => undefined);
};
