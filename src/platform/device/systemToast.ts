/** Only Android has a toast of its own. */
export const showSystemToast = (_text: string): void => undefined;
