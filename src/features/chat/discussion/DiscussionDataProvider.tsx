import type { PropsWithChildren } from 'react';
import { DiscussionRequestStatus } from '@/graphql/generated/schema';
import { selectSessionUserId } from '@/state/session/sessionUserId';
import { useAppSelector } from '@/state/store';
import { DiscussionDataContext } from './DiscussionDataContext';
import {
  type ChatDiscussion,
  transformDiscussion,
  transformDiscussionBuyerProfile,
  transformDiscussionListing,
  transformDiscussionProfile,
} from './transformDiscussion';
import { useDiscussionAnswer } from './useDiscussionAnswer';
import { toDiscussionInput, useDiscussionParams } from './useDiscussionParams';
import { useInjectChatMessages } from './useInjectChatMessages';

/** Holds the conversation that its screen was opened with. */
export function DiscussionDataProvider({ children }: PropsWithChildren) {
  const { answer, ...state } = useDiscussionAnswer(toDiscussionInput(useDiscussionParams()));
  const { injectChatMessages } = useInjectChatMessages();
  const userId = useAppSelector(selectSessionUserId);

  const discussion = transformDiscussion({
    discussion: answer?.discussion,
    injectChatMessages: (messages) =>
      injectChatMessages({ messages, discussionResponse: answer, hasMore: state.hasMore }),
  });
  const other = answer?.otherUserProfile ?? answer?.discussion?.otherUserProfile;

  return (
    <DiscussionDataContext
      value={{
        ...state,
        discussion,
        listing: transformDiscussionListing(answer?.listing),
        seller: transformDiscussionProfile(answer?.seller),
        otherUserProfile: transformDiscussionProfile(other),
        buyerProfile: transformDiscussionBuyerProfile(answer?.buyerProfile),
        userId,
        conversationKey: [answer?.listing?.listingId, other?.userId].join('/'),
        suggestedMessages: answer?.suggestedMessages ?? discussion?.suggestedMessages ?? [],
        discussionRequest: discussion?.discussionRequest ?? null,
        autosVerifiedCheckoutTransaction: answer?.autosVerifiedCheckoutTransaction ?? null,
        isAllowedInteraction: answer !== undefined && isAllowedInteraction(answer),
        hasCachedData: answer !== undefined,
      }}
    >
      {children}
    </DiscussionDataContext>
  );
}

/** A conversation about a listing begins in a form of its own. */
function isAllowedInteraction({ discussion, listing, otherUserProfile }: ChatDiscussion) {
  if (otherUserProfile?.notActive || listing?.isRemoved) return false;
  if (!discussion) return !listing;
  return discussion.request?.status !== DiscussionRequestStatus.Declined;
}
