import type { QuerySuggestion } from '#/features/search/models/QuerySuggestionsResponse';
import { type QueryRowsProps, QuerySuggestionRow } from './QuerySuggestionRow';

interface Props extends QueryRowsProps {
  querySuggestions: readonly QuerySuggestion[];
  /** The row that closes the list; any after it are left out. */
  lastIndex: number;
}

export const QueryRows = ({ querySuggestions, ...row }: Props) =>
  querySuggestions
    .slice(0, row.lastIndex + 1)
    .map((suggestion, index) => (
      <QuerySuggestionRow
        key={`${suggestion.objectID}-${suggestion.query}`}
        {...row}
        querySuggestion={suggestion}
        index={index}
      />
    ));
