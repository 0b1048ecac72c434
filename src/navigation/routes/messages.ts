import type { BlockUserSource } from '@/graphql/generated/schema';
import { route } from './route';

interface BlockedPerson {
  /** Person to block. Absent while the other person isn't known: then nobody can be blocked. */
  userId?: string;
  /** Place in the app from which the person is blocked. */
  source: BlockUserSource;
  onBlockCallback?: () => unknown;
}

interface Meetup {
  itemId: string;
  buyerId: string;
  /** Called once a place has been suggested and the screen is closed. */
  refetch?: () => unknown;
}

export const MessagesRoute = {
  Discussion: 'Discussion',
  StartChat: '/StartChat',
  DiscussionBlockUserScreen: route<BlockedPerson>('DiscussionBlockUserScreen'),
  SuggestMeetup: route<Meetup>('/suggest-meetup'),
} as const;

export const MessagesActionPath = {
  Discussion: 'item/:listingId/discussions/:discussionId/messages',
  Chat: 'chat/:discussionId',
  /** Question about an item, whose listing stands in the query. */
  Question: 'chat',
} as const;

export const StartChatRoute = {
  RecentUsersStartChat: 'RecentUsersStartChat',
  FollowersUsersStartChat: 'FollowersUsersStartChat',
  FollowingUsersStartChat: 'FollowingUsersStartChat',
} as const;

export const StartChatActionPath = {
  RecentUsersStartChat: 'StartChat/RecentUsersStartChat',
  FollowersUsersStartChat: 'StartChat/FollowersUsersStartChat',
  FollowingUsersStartChat: 'StartChat/FollowingUsersStartChat',
} as const;

export const NotificationsRoute = {
  Inbox: 'Inbox',
  Notifications: 'Notifications',
  InboxSortOptions: '/inbox-sort-options',
  GroupedInboxAlerts: route<{ listingId: string; listingTitle?: string }>('/grouped-inbox-alerts'),
  InboxPinnedMessages: '/inbox-pinned-messages',
  FatigueLogicSettingsScreen: 'fatigue-logic-settings',
  HeartbeatSettingsScreen: 'HeartbeatSettings',
  BranchLinkTransformationSettingsScreen: 'BranchLinkTransformationSettings',
  NotificationsDevSettingsScreen: 'NotificationsDevSettings',
} as const;

export const NotificationsActionPath = {
  Inbox: 'messages',
  Notifications: 'notifications',
} as const;

export const ShippingActionPath = {
  AcceptDeclineOfferByItemId: 'shipping/view_offer/item/:itemId/discussion/:discussionId/buyer/:buyerId',
  AcceptDeclineOfferByListingId:
    'shipping/view_offer/listing/:listingId/discussion/:discussionId/buyer/:buyerId',
  BuyerReturn: 'shipping/returns/:returnId/buyer',
  SellerReturn: 'shipping/returns/:returnId/seller',
  OrderReceipt: 'orders/:orderId/receipt',
} as const;
