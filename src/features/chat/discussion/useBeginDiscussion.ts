import { useApolloClient } from '@apollo/client/react';
import { MessageMetadataType } from '@/data/transforms/transformChatMessages';
import { GetChatDiscussionDocument, type GetChatDiscussionQuery } from '@/graphql/generated/chat';
import { useDiscussionData } from './DiscussionDataContext';
import { toDiscussionInput, useDiscussionParams } from './useDiscussionParams';

type Answer = GetChatDiscussionQuery | undefined;

interface BegunDiscussion {
  id: string;
  text: string;
  sendId: string;
}

/**
 * Shows the conversation that a first message has begun, also when it can't be loaded: the form would invite to write
 * the same again. The next load brings the rest.
 */
export function useBeginDiscussion() {
  const { cache } = useApolloClient();
  const input = toDiscussionInput(useDiscussionParams());
  const { otherUserProfile, seller, userId } = useDiscussionData();

  return ({ id, text, sendId }: BegunDiscussion) =>
    cache.updateQuery({ query: GetChatDiscussionDocument, variables: { input } }, (cached): Answer => {
      const known = cached?.chatDiscussion;
      if (!known || known.discussion) return undefined;
      const sendDateString = String(Date.now() / 1000);
      return {
        ...cached,
        chatDiscussion: {
          ...known,
          discussion: {
            __typename: 'Discussion',
            id,
            alertId: null,
            pinned: false,
            buyerId: Number(userId),
            sellerId: seller?.id ?? null,
            lastPostDate: sendDateString,
            messages: [
              {
                __typename: 'Message',
                id: sendId,
                sendId,
                senderId: Number(userId),
                recipientId: otherUserProfile?.id ?? null,
                text,
                sendDateString,
                metadataType: MessageMetadataType.Standard,
                metadata: null,
                reaction: null,
                linkPreviews: [],
              },
            ],
            readStatus: [],
            request: null,
            availableReactions: [],
            suggestedMessages: [],
            visualTags: [],
            quickReplies: [],
            availablePromos: null,
            shippingSummary: null,
            otherUserProfile: known.otherUserProfile,
          },
        },
      };
    });
}
