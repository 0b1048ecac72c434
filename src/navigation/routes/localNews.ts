export const LocalNewsRoute = {
  LocalNewsFeed: 'LocalNewsFeed',
  LocalNewsSearchFeed: 'LocalNewsSearchFeed',
  LocalNewsSearchSuggestion: 'LocalNewsSearchSuggestion',
  LocalNewsWebView: 'LocalNewsWebView',
} as const;

export const LocalNewsActionPath = {
  LocalNewsFeed: 'local-news',
  LocalNewsSearchFeed: 'local-news/search',
} as const;
