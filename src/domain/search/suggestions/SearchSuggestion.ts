/** Search suggestion for what has been typed, or a search that was made before. */
export interface SearchSuggestion {
  /** Type: "search" completes the typed text; anything else is a recent search. */
  type: string;
  label: string;
  /** Second line: where it searches, such as a category. */
  subLabel?: string;
  /** Preposition before the second line when the row is read out. */
  preposition?: string;
  /** Action path: opens the search, and tells it from others. */
  actionPath: string;
}

export const AUTOCOMPLETE_TYPE = 'search';
