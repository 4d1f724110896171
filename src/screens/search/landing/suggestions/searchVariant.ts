import { ConfigHelper } from '#/config/ConfigHelper';
import { ABTestSlotNode } from '#/features/recommendations/ABTestSlotNode';

/** What is suggested: queries (A), queries and categories (B), or categories and products. */
export type SearchVariant = 'A' | 'B' | 'control';

/** Some shops have no index of queries to suggest from: there the experiment changes nothing. */
export function searchVariant(slotNodeId?: string): SearchVariant {
  if (!ConfigHelper.getAlgoliaConfig().querySuggestionIndex) return 'control';
  if (slotNodeId === ABTestSlotNode.Search_Dropdown_VARIANTA) return 'A';
  return slotNodeId === ABTestSlotNode.Search_Dropdown_VARIANTB ? 'B' : 'control';
}
