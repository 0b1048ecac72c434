import { route } from './route';

interface CommunityPostParams {
  communityPostId: string;
  /** Reply to scroll to and highlight. */
  replyId?: string;
  autofocusCommentInput?: boolean;
  /** The answer settles one of the questions that wait for one. */
  isComingFromAnswersNeededScreen?: boolean;
}

export const CommunityRoute = {
  CommunityFeed: 'CommunityFeedScreen',
  CommunityFeedSearchSuggestion: 'CommunityFeedSearchSuggestionScreen',
  CommunitySearchFeed: 'CommunitySearchFeedScreen',
  CommunityPostDetails: route<CommunityPostParams>('CommunityPostDetailsScreen'),
  /** Takes the address of a listing to ask about. */
  CreateCommunityPost: route<{ prefillLinkPreview?: string }>('CreateCommunityPostScreen'),
  MyCommunityPosts: 'MyCommunityPostsScreen',
  MyAnswersNeeded: 'MyAnswersNeededScreen',
  SavedPosts: 'SavedPostsScreen',
} as const;

export const CommunityActionPath = {
  CommunityFeed: 'community',
  CommunityPostDetails: 'community/post/:communityPostId',
  CreateCommunityPost: 'community/me/posts/new',
  MyCommunityPosts: 'community/me/posts',
  MyAnswersNeeded: 'community/me/answers-needed',
} as const;
