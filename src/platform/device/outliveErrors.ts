let isDone = false;

/**
 * Once the first screen is drawn: an error in a tap or a timer that nobody catches ends only that one, as in a browser.
 * Any earlier, it has to end the app, or new code that cannot start would not be taken back.
 */
export function outliveErrors(): void {
  // A development build fills the screen with fatal errors only.
  if (isDone || __DEV__) return;
  isDone = true;
  const report = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error) => report(error, false));
}
