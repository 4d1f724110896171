import { memo } from 'react';
import { QuerySuggestion } from '#/features/search/models/QuerySuggestionsResponse';
import { NoResultsContent } from '../../noResults/NoResultsContent';
import { ListFrame } from '../lists/ListFrame';
import { QueryAndCategorySuggestionList } from '../lists/QueryAndCategorySuggestionList';
import { QuerySuggestionList } from '../lists/QuerySuggestionList';
import { QuerySuggestionRow } from '../lists/QuerySuggestionRow';
import { SearchList } from '../lists/SearchList';
import type { Picks } from '../picks/usePicks';
import type { Suggestions } from './Suggestions';
import type { SearchVariant } from './searchVariant';
import { suggestionsView } from './suggestionsView';

interface Props extends Pick<Picks, 'onQuerySuggestionPress' | 'onSuggestionPress' | 'onTopResultPress'> {
  variant: SearchVariant;
  suggestions: Suggestions;
  updateSearchString: (text: string) => void;
}

/** It knows the answers and not the field, so a typed letter does not redraw it. */
export const SuggestionsContent = memo(function SuggestionsContent(props: Props) {
  const { variant, suggestions, onQuerySuggestionPress, updateSearchString, onSuggestionPress } = props;
  const { text, queries, products } = suggestions;
  const queryRows = { searchQuery: text, onQuerySuggestionPress, updateSearchString };
  const querySuggestions = queries?.querySuggestions ?? [];
  const { categories = [], products: topResults = [], total = 0 } = products?.answer ?? {};
  const categoryRows = { searchQuery: text, suggestions: categories, totalHits: total, onSuggestionPress };

  switch (suggestionsView(variant, suggestions)) {
    case 'queries':
      return <QuerySuggestionList {...queryRows} querySuggestions={querySuggestions} />;
    case 'queriesAndCategories':
      return (
        <QueryAndCategorySuggestionList
          {...queryRows}
          {...categoryRows}
          querySuggestions={querySuggestions}
        />
      );
    case 'typedText':
      return (
        <ListFrame>
          <QuerySuggestionRow
            {...queryRows}
            querySuggestion={new QuerySuggestion(0, text, '')}
            index={0}
            lastIndex={0}
          />
        </ListFrame>
      );
    case 'products':
      return <SearchList {...categoryRows} topResults={topResults} onPress={props.onTopResultPress} />;
    case 'noResults':
      return <NoResultsContent searchItem={products?.text ?? text} isEmbedded />;
    default:
      return null;
  }
});
