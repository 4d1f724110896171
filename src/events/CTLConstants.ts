/** `objectId` begins a search filter on one product code. */
export const CTLConstants = { items: 'Items', item: 'Item', objectId: 'objectID:' } as const;
