export const showSystemToast = (_text: string): void => undefined;
