type Suggestion = { label?: string | null; type?: string | null; actionPath?: string | null };

/** What a live event tells of a search. */
export const translateAnalyticsSearchDomain = (searchId: string | undefined, query?: string) => ({
  search_id: searchId,
  query,
});

/** The suggestions that the person saw, in their order. */
export const translateAnalyticsSuggestionDomain = (suggestions: readonly Suggestion[]) => ({
  suggestions: suggestions.map(({ label, type, actionPath }) => ({ label, type, action_path: actionPath })),
});
