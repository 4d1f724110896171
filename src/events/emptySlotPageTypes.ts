/** Pages for which the content service keeps messages for empty slots. */
export const emptySlotPageTypes = {
  PRODUCT: 'PRODUCT',
  CATEGORY: 'CATEGORY',
  PREBASKET: 'PREBASKET',
} as const;
