// The ending has to be that of the browser's variant, or the bundler overlooks that one.
import type { ReactNode } from 'react';
import { Alert, type AlertButton, type AlertOptions } from 'react-native';
import { isAppActive, watchAppState } from '../device/appState';
import { platformOS } from '../device/platformOS';

export type DialogButton = AlertButton;
export type DialogOptions = AlertOptions;

export function showDialog(
  title: string,
  message?: string,
  buttons?: DialogButton[],
  options?: DialogOptions,
): void {
  const show = () => Alert.alert(title, message, buttons, options);
  // Android keeps it until the app is back. An iPhone may put it into a corner, where it stays.
  if (platformOS() === 'android' || isAppActive()) {
    show();
    return;
  }
  const stopWaiting = watchAppState((state) => {
    if (state !== 'active') return;
    stopWaiting();
    show();
  });
}

/** The phone draws its own dialogs. */
export const DialogHost = (): ReactNode => null;
