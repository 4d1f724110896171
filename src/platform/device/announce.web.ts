/** Browsers speak whatever has the role "alert". */
export const announce = (..._texts: readonly (string | undefined)[]): void => undefined;
