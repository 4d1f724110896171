/** A browser does by itself. */
export const outliveErrors = (): void => undefined;
