import type { Suggestions } from './Suggestions';
import type { SearchVariant } from './searchVariant';

export type SuggestionsView = 'queries' | 'queriesAndCategories' | 'typedText' | 'products' | 'noResults';

/** Which list shows these answers, if any. An answer that is missing says nothing about there being no results. */
export function suggestionsView(
  variant: SearchVariant,
  { redirect, queries, products }: Suggestions,
): SuggestionsView | undefined {
  const total = products?.answer.total;
  if (variant === 'control') {
    if (total) return 'products';
    // A keyword has a page, whatever the letters before it have found.
    return total === undefined || redirect ? undefined : 'noResults';
  }
  if (queries?.totalHits === 0) return 'typedText';
  if (variant === 'A') return queries && 'queries';
  return total ? 'queriesAndCategories' : undefined;
}
