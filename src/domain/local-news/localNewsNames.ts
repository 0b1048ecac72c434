export const LocalNewsElementNames = {
  LocalNewsFeed: 'local_news_feed',
  LocalNewsEmptyState: 'local_news_empty_state',
  LocalNewsFeedTile: 'local_news_feed_tile',
  LocalNewsWebview: 'local_news_webview',
  LocalNewsVoting: 'local_news_voting',
} as const;

export const LocalNewsFirebaseEventNames = { LocalNewsUI: 'local_news_ui' } as const;

export const LocalNewsBrazeEventNames = { UserHasLocalNewsFeed: 'has_local_news_feed' } as const;
