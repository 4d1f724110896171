/** An iPhone's web views cannot be told to forget: what must not last is shown in a private one. */
export const forgetWebPages = async (): Promise<void> => {};
