/** The marketing messages that the phone keeps, as a list or its JSON text. Without the service's SDK there are none. */
export const readMarketingInbox = async (): Promise<unknown> => [];
