import { GetMyCommunityPostsDocument } from '@/graphql/generated/community';
import { CommunityRoute } from '@/navigation/routes/community';
import { useCommunityFeedModifier } from '../feed/useCommunityFeedModifier';
import { CommunityListScreen } from './CommunityListScreen';
import { listsMessages as messages } from './lists.messages';

const query = { document: GetMyCommunityPostsDocument };

/** What somebody has asked the neighbors. */
export const MyCommunityPostsScreen = () => (
  <CommunityListScreen
    name={CommunityRoute.MyCommunityPosts}
    title={messages.myPosts}
    query={query}
    cacheKeyPrefix="myCommunityPosts"
    feedTilesModifier={useCommunityFeedModifier().filteredCommunityPosts}
    emptyState="QuestionsAsked"
  />
);
