import { BlockUserSource } from '@/graphql/generated/schema';
import { MessagesRoute } from '@/navigation/routes/messages';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { useEvictCachedDiscussion } from '../discussion/evictCachedDiscussion';

/** Leads to blocking the other person of the open conversation. */
export function useBlockNavigation() {
  const navigation = useStackNavigation();
  const { listing, otherUserProfile } = useDiscussionData();
  const evictDiscussion = useEvictCachedDiscussion();
  return {
    navigateToBlock: (onBlocked?: () => unknown) =>
      navigation.navigate(MessagesRoute.DiscussionBlockUserScreen, {
        userId: otherUserProfile?.id ? String(otherUserProfile.id) : undefined,
        source: listing ? BlockUserSource.ListingChat : BlockUserSource.P2PChat,
        onBlockCallback: () => {
          evictDiscussion();
          onBlocked?.();
        },
      }),
  };
}
