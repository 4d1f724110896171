/** In dirhams. */
export const charges = { sameDay: 25, scheduled: 40, express: 90, pickUp: 10, pickUpFreeFrom: 200 } as const;
