import { ABTestSlotNode } from '#/features/recommendations/ABTestSlotNode';

/** What is suggested: queries (A), queries and categories (B), or categories and products. */
export type SearchVariant = 'A' | 'B' | 'control';

export function searchVariant(slotNodeId?: string): SearchVariant {
  if (slotNodeId === ABTestSlotNode.Search_Dropdown_VARIANTA) return 'A';
  return slotNodeId === ABTestSlotNode.Search_Dropdown_VARIANTB ? 'B' : 'control';
}
