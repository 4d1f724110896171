// A browser has no such button: its own "back" leaves the page.
export const onHardwareBack =
  (_handler: () => boolean): (() => void) =>
  () =>
    undefined;

export const exitApp = (): void => undefined;
