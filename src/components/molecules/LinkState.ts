/** How far a flow of two stages has come. */
export const LinkState = { initial: 0, intermediate: 1, final: 2 } as const;
export type LinkState = (typeof LinkState)[keyof typeof LinkState];
