/** Phones keep no record of tracking events. */
export const recordEvent: ((event: unknown) => void) | undefined = undefined;
