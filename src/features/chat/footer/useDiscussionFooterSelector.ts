import { sameId } from '@/data/ids';
import { DiscussionRequestStatus } from '@/graphql/generated/schema';
import { useDiscussionData } from '../discussion/DiscussionDataContext';

/** What stands below the conversation: the field to write in, or the question whether to accept it. */
export function useDiscussionFooterSelector() {
  const data = useDiscussionData();
  const { loading, error, discussion, listing, otherUserProfile, discussionRequest, userId } = data;
  const isSettled = !loading && error === undefined;
  const isPending = discussionRequest?.status === DiscussionRequestStatus.Pending;
  const isAsked = isPending && sameId(discussionRequest.recipientId, userId);
  const isAllowed = data.isAllowedInteraction && Boolean(discussion || otherUserProfile);
  // People who have sent a chat request may go on writing.
  const mayWrite = !isAsked && (isPending || isAllowed);
  return {
    shouldShowFooter: isSettled && mayWrite,
    shouldShowDiscussionRequestFooter: isSettled && isAsked,
    // The first message about an item has a form of its own.
    isClosed: isSettled && (discussion !== null || !listing) && !mayWrite && !isAsked,
  };
}
