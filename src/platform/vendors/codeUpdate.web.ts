// The page itself is always the newest code.
export const codeUpdate = {
  runningId: '',
  follow:
    (_isMidway: () => boolean): (() => void) =>
    () =>
      undefined,
};
