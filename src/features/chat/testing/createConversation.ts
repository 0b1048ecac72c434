import type { GetChatDiscussionUserProfileDataFragment } from '@/graphql/generated/chat';
import { DiscussionRequestStatus } from '@/graphql/generated/schema';
import type { ChatDiscussion, Message } from '../discussion/transformDiscussion';

export const BUYER_ID = 101;
export const SELLER_ID = 105;

const seller: GetChatDiscussionUserProfileDataFragment = {
  __typename: 'UserProfile',
  userId: SELLER_ID,
  name: 'Olivia Reed',
  avatars: null,
  businessInfo: null,
  clickToCallEnabled: false,
  isAutosDealer: false,
  allowBuyerProfile: false,
  isBusinessAccount: false,
  isSubPrimeDealer: false,
  isCertaloVerified: false,
  isPremium: false,
  lastActive: 'Active today',
  ratingSummary: null,
  sellerType: null,
  notActive: false,
  location: null,
  profileFeatures: null,
};

type Discussion = NonNullable<ChatDiscussion['discussion']>;

const listing: NonNullable<ChatDiscussion['listing']> = {
  __typename: 'Listing',
  id: '1001',
  listingId: 'mantel-clock-1001',
  ownerId: SELLER_ID,
  title: 'Mantel clock',
  price: '85',
  formattedPrice: '$85',
  state: null,
  isSold: false,
  isRemoved: false,
  isAutosPost: false,
  isBuyNowEnabled: false,
  isFirmOnPrice: false,
  isMerchantItem: false,
  photos: [],
  listingCategory: null,
  locationDetails: null,
  fulfillmentDetails: null,
  owner: null,
};

/** A buyer's conversation with the seller of a clock, on a server that keeps it. */
export function createConversation() {
  let request: Discussion['request'] = null;
  let isRemoved = false;
  const messages: Message[] = [];
  let lastReadDate = '0';

  const pageBehind = (before?: string) => {
    const start = before ? messages.findIndex(({ id }) => id === before) + 1 : 0;
    return messages.slice(start, start + 20);
  };

  return {
    say(senderId: number, text: string, sendId: string | null = null) {
      const id = String(messages.length + 1);
      messages.unshift({
        __typename: 'Message',
        id,
        sendId,
        senderId,
        recipientId: senderId === BUYER_ID ? SELLER_ID : BUYER_ID,
        text,
        sendDateString: String(1_700_000_000 + messages.length),
        metadataType: 1,
        metadata: null,
        reaction: null,
        linkPreviews: [],
      });
    },
    read() {
      lastReadDate = messages[0]?.sendDateString ?? '0';
    },
    ask(recipientId: number, status: DiscussionRequestStatus = DiscussionRequestStatus.Pending) {
      request = { __typename: 'DiscussionRequest', status, recipientId };
    },
    removeListing() {
      isRemoved = true;
    },
    /** Nothing but the listing and its seller until somebody has written. */
    answer: (before?: string): { data: { chatDiscussion: ChatDiscussion } } => ({
      data: {
        chatDiscussion: {
          __typename: 'ChatDiscussion',
          listing: { ...listing, isRemoved },
          seller,
          otherUserProfile: seller,
          buyerProfile: null,
          autosVerifiedCheckoutTransaction: null,
          suggestedMessages: [{ __typename: 'SuggestedMessage', id: 's1', text: 'Is this still available?' }],
          discussion:
            messages.length === 0
              ? null
              : {
                  __typename: 'Discussion',
                  id: '7',
                  alertId: 'alert-7',
                  pinned: false,
                  buyerId: BUYER_ID,
                  sellerId: SELLER_ID,
                  lastPostDate: messages[0]?.sendDateString ?? null,
                  messages: pageBehind(before),
                  readStatus: [{ __typename: 'DiscussionReadStatus', userId: SELLER_ID, lastReadDate }],
                  request,
                  availableReactions: ['👍'],
                  suggestedMessages: [],
                  visualTags: [],
                  quickReplies: [],
                  availablePromos: null,
                  shippingSummary: null,
                  otherUserProfile: seller,
                },
        },
      },
    }),
  };
}
