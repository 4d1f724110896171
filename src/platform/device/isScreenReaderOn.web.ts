/** Browsers do not tell. */
export const isScreenReaderOn = async (): Promise<boolean> => false;
