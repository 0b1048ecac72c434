/** A search that is offered: for what has been typed, or one that was made before. */
export interface SearchSuggestion {
  /** "search" completes the typed text; anything else is a recent search. */
  type: string;
  label: string;
  /** Where it searches, such as a category. */
  subLabel?: string;
  /** Stands before the second line when the row is read out. */
  preposition?: string;
  /** Opens the search, and tells it from others. */
  actionPath: string;
}

export const AUTOCOMPLETE_TYPE = 'search';
