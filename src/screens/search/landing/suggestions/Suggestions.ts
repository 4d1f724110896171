import type { QuerySuggestionsResponse } from '#/features/search/models/QuerySuggestionsResponse';
import type { SuggestionsResponse } from '#/features/search/models/SuggestionsResponse';

/** What the lists show. Where a call failed or redirected, the answer for an earlier text stays. */
export interface Suggestions {
  /** The text that was answered last: the field may be letters ahead. */
  readonly text: string;
  /** The page that a keyword stands for. */
  readonly redirect?: string;
  readonly queries?: QuerySuggestionsResponse;
  readonly products?: { readonly text: string; readonly answer: SuggestionsResponse };
}
