/** "SDD" is delivery on the same day. */
export const deliverySpeed = { STANDARD: 'STANDARD', SDD: 'SDD' } as const;
