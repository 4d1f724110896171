/** What other shoppers searched for. */
export class QuerySuggestion {
  /** The section of suggestions that shows it. */
  sectionId = '';

  constructor(
    readonly popularity: number,
    readonly query: string,
    readonly objectID: string,
  ) {}
}

export class QuerySuggestionsResponse {
  constructor(
    readonly querySuggestions: readonly QuerySuggestion[] = [],
    readonly totalHits = 0,
  ) {}
}
