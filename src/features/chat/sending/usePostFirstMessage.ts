import { usePostFirstMessageMutation } from '@/graphql/generated/chat';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { useDiscussionParams } from '../discussion/useDiscussionParams';

interface FirstMessage {
  text: string;
  /** Id of the suggestion, if the text is one of those that the server suggests. */
  suggestedMessageId?: string;
  /** Id by which the server knows the message: the same for each try. */
  sendId: string;
}

/** Begins the conversation that the screen was opened for. Answers its id, and rejects if it didn't begin. */
export function usePostFirstMessage() {
  const { listing, otherUserProfile } = useDiscussionData();
  const { associatedId, associatedIdType } = useDiscussionParams();
  const [post] = usePostFirstMessageMutation();

  return async function postFirstMessage({
    text,
    suggestedMessageId,
    sendId,
  }: FirstMessage): Promise<string> {
    const { data } = await post({
      variables: {
        input: {
          listingId: listing?.id,
          otherUserIds: otherUserProfile?.id ? [String(otherUserProfile.id)] : undefined,
          text,
          suggestedMessageUuid: suggestedMessageId,
          sendId,
          associatedId,
          associatedIdType,
        },
      },
    });
    const discussionId = data.postFirstMessage.discussionId;
    if (!discussionId) throw new Error('The first message was answered without a conversation');
    return discussionId;
  };
}
