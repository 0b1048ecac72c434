import type {
  GetChatDiscussionQuery,
  GetChatDiscussionUserProfileDataFragment,
} from '@/graphql/generated/chat';
import { UserSellerType } from '@/graphql/generated/schema';

export type ChatDiscussion = NonNullable<GetChatDiscussionQuery['chatDiscussion']>;
type Discussion = NonNullable<ChatDiscussion['discussion']>;
export type Messages = NonNullable<Discussion['messages']>;
export type Message = Messages[number];

export type DiscussionView = NonNullable<ReturnType<typeof transformDiscussion>>;
export type DiscussionListingView = NonNullable<ReturnType<typeof transformDiscussionListing>>;
export type DiscussionProfileView = NonNullable<ReturnType<typeof transformDiscussionProfile>>;
export type DiscussionBuyerProfileView = NonNullable<ReturnType<typeof transformDiscussionBuyerProfile>>;

interface DiscussionSource {
  discussion: Discussion | null | undefined;
  /** Adds messages that come from the app, not from the server. */
  injectChatMessages: (messages: Messages) => Messages;
}

export function transformDiscussion({ discussion, injectChatMessages }: DiscussionSource) {
  if (!discussion) return null;
  const { alertId, availablePromos } = discussion;
  const itemActions = availablePromos?.itemActions ?? null;
  return {
    id: discussion.id,
    alertId: alertId ?? '',
    availableReactions: discussion.availableReactions ?? [],
    isPinnable: Boolean(alertId),
    isPinned: Boolean(discussion.pinned),
    lastPostDate: discussion.lastPostDate,
    visualTags: discussion.visualTags,
    shippingSummary: discussion.shippingSummary,
    readStatus: discussion.readStatus ?? [],
    messages: injectChatMessages(discussion.messages ?? []),
    hasAvailablePromos: Boolean(itemActions?.promos?.length),
    itemActions,
    isPromoted: Boolean(availablePromos?.purchasedItemPromos?.isPromoted),
    suggestedMessages: discussion.suggestedMessages ?? [],
    buyerId: discussion.buyerId,
    sellerId: discussion.sellerId,
    quickReplies: discussion.quickReplies ?? [],
    discussionRequest: discussion.request,
  };
}

/** Listing of a conversation; null without its ids or a price, as it can't be talked about then. */
export function transformDiscussionListing(listing: ChatDiscussion['listing'] | undefined) {
  if (!listing?.listingId || !listing.id || listing.price === null) return null;
  const { id: itemId, listingId: id, ...view } = listing;
  return { ...view, id, itemId };
}

export function transformDiscussionProfile(
  profile: GetChatDiscussionUserProfileDataFragment | null | undefined,
) {
  if (!profile) return null;
  return {
    id: profile.userId,
    name: profile.name,
    avatarSrc: profile.avatars?.squareImage,
    clickToCallEnabled: Boolean(profile.clickToCallEnabled),
    ratingSummary: {
      rating: Number(profile.ratingSummary?.average ?? 0),
      total: Number(profile.ratingSummary?.count ?? 0),
    },
    lastActive: profile.lastActive ?? '',
    isDeactivated: Boolean(profile.notActive),
    isCertaloVerified: Boolean(profile.isCertaloVerified),
    isPremium: Boolean(profile.isPremium),
    isBusinessAccount: Boolean(profile.isBusinessAccount),
    isAutosDealer: Boolean(profile.isAutosDealer),
    isSubPrimeDealer: Boolean(profile.isSubPrimeDealer),
    reviews: profile.businessInfo?.reviews ?? [],
    location: { publicName: profile.location?.publicName ?? '' },
    isBhph: profile.sellerType === UserSellerType.BhphDealer,
    allowBuyerProfile: Boolean(profile.allowBuyerProfile),
    profileFeatures: { canClickToCall: Boolean(profile.profileFeatures?.canClickToCall) },
  };
}

export function transformDiscussionBuyerProfile(buyerProfile: ChatDiscussion['buyerProfile'] | undefined) {
  if (!buyerProfile) return null;
  const { name, email, phoneNumber } = buyerProfile;
  return { name, email: email || null, phoneNumber: phoneNumber || null };
}
