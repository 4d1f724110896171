/** The sandbox's fixed codes: the one that every text message holds, and one that is always too old. */
export const oneTimeCodes = { right: '12345', expired: '00000' } as const;
