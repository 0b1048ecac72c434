/** The page with suggestions for a search for items. */
export const LD_SEARCH_SUGGESTIONS_SCREEN_NAME = 'LdSearchSuggestionsScreen';
