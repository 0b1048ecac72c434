/** Where a search came from: the search parameter "QUERY_SOURCE", which the backend reads too. */
export const FeedQuerySource = {
  Jobs: 'jobs',
  Services: 'services',
  ServicesAutocomplete: 'services_autocomplete',
  RecentSearch: 'recent_search',
  ItemsAutocomplete: 'items_autocomplete',
  ActionPath: 'action_path',
} as const;

export type FeedQuerySource = (typeof FeedQuerySource)[keyof typeof FeedQuerySource];
