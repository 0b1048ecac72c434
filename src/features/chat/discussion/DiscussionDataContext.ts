import { createContext, useContext } from 'react';
import type {
  ChatDiscussion,
  DiscussionBuyerProfileView,
  DiscussionListingView,
  DiscussionProfileView,
  DiscussionView,
} from './transformDiscussion';

export interface DiscussionData {
  /** The conversation, null while no message has been written. */
  discussion: DiscussionView | null;
  listing: DiscussionListingView | null;
  seller: DiscussionProfileView | null;
  otherUserProfile: DiscussionProfileView | null;
  buyerProfile: DiscussionBuyerProfileView | null;
  /** The signed-in user. */
  userId: string | undefined;
  /** Key of drafts and unsent messages: the same before and after the first message. */
  conversationKey: string;
  suggestedMessages: NonNullable<ChatDiscussion['suggestedMessages']>;
  discussionRequest: DiscussionView['discussionRequest'];
  autosVerifiedCheckoutTransaction: ChatDiscussion['autosVerifiedCheckoutTransaction'];
  isAllowedInteraction: boolean;
  /** Why there is nothing to show. */
  error: unknown;
  /** True until the first answer. */
  loading: boolean;
  /** A reload that the user asked for is running. */
  refetching: boolean;
  loadingMore: boolean;
  /** Older messages exist that aren't loaded. */
  hasMore: boolean;
  hasCachedData: boolean;
  /** `onDone` runs once an answer is in that was asked for after this call, if need be that of a later reload. */
  onRefetch: (silent?: boolean, onDone?: () => void) => Promise<void>;
  /** Loads the messages before the oldest. Rejects if they get lost. */
  onLoadMore: () => Promise<void>;
}

export const DiscussionDataContext = createContext<DiscussionData>({
  discussion: null,
  listing: null,
  seller: null,
  otherUserProfile: null,
  buyerProfile: null,
  userId: undefined,
  conversationKey: '',
  suggestedMessages: [],
  discussionRequest: null,
  autosVerifiedCheckoutTransaction: null,
  isAllowedInteraction: false,
  error: undefined,
  loading: false,
  refetching: false,
  loadingMore: false,
  hasMore: false,
  hasCachedData: false,
  onRefetch: async () => {},
  onLoadMore: async () => {},
});

export const useDiscussionData = () => useContext(DiscussionDataContext);
