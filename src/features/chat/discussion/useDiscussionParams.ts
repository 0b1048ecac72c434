import { useRouteParams } from '@/navigation/useRouteParams';

/** What a chat is opened with. Which of the ids are known depends on where from. */
export interface DiscussionParams {
  listingId?: string;
  discussionId?: string;
  /** The other user of a chat between two people, which may not exist yet. */
  otherUserId?: string;
  /** Subject of a chat between two people, say a service. */
  associatedId?: string;
  associatedIdType?: string;
  firstMessagePlaceholder?: string;
}

export const useDiscussionParams = () => useRouteParams<DiscussionParams>();

/** Input of the conversation's query, by which its request and cached answer are found. */
export const toDiscussionInput = ({ listingId, discussionId, otherUserId }: DiscussionParams) => ({
  ...(listingId && { listingId }),
  ...(discussionId && { discussionId }),
  ...(otherUserId && { otherUserIds: [String(otherUserId)] }),
});
