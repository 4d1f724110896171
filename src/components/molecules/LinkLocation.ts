/** Where in a text its link stands. */
export const LinkLocation = { Start: 0, Middle: 1, End: 2 } as const;
export type LinkLocation = (typeof LinkLocation)[keyof typeof LinkLocation];
