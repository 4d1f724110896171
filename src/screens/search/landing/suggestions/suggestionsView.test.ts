import { QuerySuggestionsResponse } from '#/features/search/models/QuerySuggestionsResponse';
import { SuggestionsResponse } from '#/features/search/models/SuggestionsResponse';
import { suggestionsView } from './suggestionsView';

const none = undefined;

test.each([
  ['control', 4, none, 'products'],
  ['control', 0, none, 'noResults'],
  ['control', 0, none, none, '/offers'],
  ['control', none, none, none],
  ['A', none, 3, 'queries'],
  ['A', none, 0, 'typedText'],
  ['A', none, none, none],
  ['B', 4, 3, 'queriesAndCategories'],
  ['B', 4, none, 'queriesAndCategories'],
  ['B', 4, 0, 'typedText'],
  ['B', 0, 0, 'typedText'],
  ['B', 0, 3, none],
] as const)(
  '%s with %s products and %s queries shows %s',
  (variant, products, queries, view, redirect: string | undefined = none) => {
    const suggestions = {
      text: 'dre',
      redirect,
      products: products === none ? none : { text: 'dre', answer: new SuggestionsResponse([], [], products) },
      queries: queries === none ? none : new QuerySuggestionsResponse([], queries),
    };
    expect(suggestionsView(variant, suggestions)).toBe(view);
  },
);
