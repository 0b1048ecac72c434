import { GetMySavedCommunityPostsDocument } from '@/graphql/generated/community';
import { CommunityRoute } from '@/navigation/routes/community';
import { CommunityListScreen } from './CommunityListScreen';
import { listsMessages as messages } from './lists.messages';

const query = { document: GetMySavedCommunityPostsDocument };

/** The questions that the user has saved. */
export const SavedCommunityPostsScreen = () => (
  <CommunityListScreen
    name={CommunityRoute.SavedPosts}
    title={messages.savedPosts}
    query={query}
    cacheKeyPrefix="mySavedCommunityPosts"
    emptyState="SavedPosts"
  />
);
