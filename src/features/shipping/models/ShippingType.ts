/** What the map of collection places shows: the brand's stores, the partner's points, or both. */
export const ShippingType = { Cnc: 'cnc', Fodel: 'fodel', Mixed: 'mixed' } as const;

export type ShippingType = (typeof ShippingType)[keyof typeof ShippingType];
