import {
  BottomSheetModalOptions,
  FullScreenModalOptions,
  PushPopStackAnimationOptions,
} from '@/frame/presets';
import type { ScreenTable } from '@/frame/screenTable';
import { MessagesRoute, NotificationsActionPath, NotificationsRoute } from '@/navigation/routes/messages';

/** Conversations, the inbox and its notifications. */
export const messageScreens: ScreenTable = {
  [MessagesRoute.Discussion]: {
    load: () => import('@/features/chat/DiscussionScreen').then((module) => module.DiscussionScreen),
    address: {
      path: 'chat/:discussionId?',
      query: ['listingId', 'otherUserId', 'associatedId', 'associatedIdType'],
    },
    identifiedBy: ['discussionId', 'listingId', 'otherUserId'],
    options: PushPopStackAnimationOptions,
    isLikelyNext: true,
  },
  [MessagesRoute.SuggestMeetup]: {
    load: () => import('@/features/meetup/MeetupScreen').then((module) => module.MeetupScreen),
    options: FullScreenModalOptions,
  },
  [MessagesRoute.StartChat]: {
    load: () => import('@/features/start-chat/StartChatScreen').then((module) => module.StartChatScreen),
    address: { path: 'StartChat/:tab?' },
    options: BottomSheetModalOptions,
  },
  [NotificationsRoute.Notifications]: {
    load: () => import('@/features/inbox/NotificationsScreen').then((module) => module.NotificationsScreen),
    address: { path: NotificationsActionPath.Notifications },
    options: PushPopStackAnimationOptions,
  },
  [NotificationsRoute.InboxPinnedMessages]: {
    load: () =>
      import('@/features/inbox/InboxPinnedMessagesScreen').then((module) => module.InboxPinnedMessagesScreen),
    options: PushPopStackAnimationOptions,
  },
  [NotificationsRoute.GroupedInboxAlerts]: {
    load: () =>
      import('@/features/inbox/GroupedInboxAlertsScreen').then((module) => module.GroupedInboxAlertsScreen),
    identifiedBy: ['listingId'],
    options: PushPopStackAnimationOptions,
  },
  [NotificationsRoute.InboxSortOptions]: {
    load: () => import('@/features/inbox/sort/InboxSortScreen').then((module) => module.InboxSortScreen),
    options: BottomSheetModalOptions,
  },
};
