export const CommunityRoute = {
  CommunityFeed: 'CommunityFeedScreen',
  CommunityFeedSearchSuggestion: 'CommunityFeedSearchSuggestionScreen',
  CommunitySearchFeed: 'CommunitySearchFeedScreen',
  CommunityPostDetails: 'CommunityPostDetailsScreen',
  CreateCommunityPost: 'CreateCommunityPostScreen',
  MyCommunityPosts: 'MyCommunityPostsScreen',
  MyAnswersNeeded: 'MyAnswersNeededScreen',
  SavedPosts: 'SavedPostsScreen',
} as const;

export const CommunityActionPath = {
  CommunityFeed: 'community',
  CommunityPostDetails: 'community/post/:communityPostId',
  CreateCommunityPost: 'community/me/posts/new',
  MyCommunityPosts: 'community/me/posts',
} as const;
