import type { Product } from '../catalogue/Product';
import { wordsOf } from './matching';
import type { SearchRecord } from './SearchRecord';

/** What shoppers look for: the names of categories and of kinds of goods, the most sold first, in both languages. */
export function suggestionRecords(products: readonly Product[]): SearchRecord[] {
  const popularity = new Map<string, number>();
  for (const { model, category, reviews } of products) {
    for (const query of [model, category.name].flatMap(({ en, ar }) => [en.toLowerCase(), ar]))
      popularity.set(query, (popularity.get(query) ?? 0) + reviews + 1);
  }
  return [...popularity]
    .sort(([, a], [, b]) => b - a)
    .map(([query, count]) => ({
      objectID: query,
      words: wordsOf(query),
      facets: {},
      numbers: { popularity: count },
      tags: [],
      attributes: () => ({ query, popularity: count }),
    }));
}
