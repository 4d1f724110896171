/**
 * Holds one event subtype as a literal text.
 */
export const PostHogEventSubType = { account: 'Account' } as const;
