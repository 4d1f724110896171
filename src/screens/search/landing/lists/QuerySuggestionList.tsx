import type { QuerySuggestion } from '#/features/search/models/QuerySuggestionsResponse';
import { ListFrame } from './ListFrame';
import { QueryRows } from './QueryRows';
import type { QueryRowsProps } from './QuerySuggestionRow';

interface Props extends QueryRowsProps {
  querySuggestions?: readonly QuerySuggestion[];
}

export const QuerySuggestionList = ({ querySuggestions = [], ...row }: Props) =>
  querySuggestions.length > 0 && (
    <ListFrame containerId="viwQuerySearchList">
      <QueryRows {...row} querySuggestions={querySuggestions} lastIndex={querySuggestions.length - 1} />
    </ListFrame>
  );
