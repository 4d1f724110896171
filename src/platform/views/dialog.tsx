// The ending has to be that of the browser's variant, or the bundler overlooks that one.
import type { ReactNode } from 'react';
import { Alert, type AlertButton, type AlertOptions } from 'react-native';

export type DialogButton = AlertButton;
export type DialogOptions = AlertOptions;

export const showDialog = (
  title: string,
  message?: string,
  buttons?: DialogButton[],
  options?: DialogOptions,
): void => Alert.alert(title, message, buttons, options);

/** The phone draws its own dialogs. */
export const DialogHost = (): ReactNode => null;
