import type { UpdateAlertPinningInput } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { notFound, refusal } from '../../errors';
import type { BackendModule } from '../../module';
import { inboxAds } from '../ads/inboxAds';
import { chatAlertId } from '../chat/chatAlertId';
import { memberOf } from '../chat/discussion';
import { inboxOf, notificationAlert } from './alerts';
import { listMessages } from './listMessages';
import { notificationChoices } from './notificationChoices';
import { notifications } from './notifications';
import { markSeen } from './seenAlerts';

const MOST_PINNED = 25;

export const inboxModule: BackendModule = {
  name: 'inbox',
  resolvers: {
    Query: {
      inboxAlerts: (_, { input }, context) =>
        input.type === 'INBOX'
          ? { ...listMessages(input, context), ads: input.filters?.length ? [] : inboxAds(context) }
          : listNotifications(context),
      unreadNotificationCount: (_, __, context) => {
        const caller = context.requireUser();
        const chats = inboxOf(caller, context).filter((one) => memberOf(one, caller.id)?.isUnread).length;
        const news = notifications(context.world)
          .of(caller.id)
          .filter(({ isRead }) => !isRead).length;
        return { total: chats + news, notifications: news };
      },
      userNotificationPreferences: (_, __, { world, requireUser }) =>
        notificationChoices(world).describe(requireUser().id),
    },
    Mutation: {
      markNotificationRead: (_, { notificationData }, context) =>
        markRead([notificationData.alertId], true, context),
      bulkMarkAlertsRead: (_, { alertIds }, context) => markRead(alertIds, true, context),
      bulkMarkAlertsUnread: (_, { alertIds }, context) => markRead(alertIds, false, context),
      clearUnseenChatCount: (_, __, context) => markSeen('chats', context),
      clearUnseenNotificationsCount: (_, __, context) => markSeen('notifications', context),
      archiveChats: (_, { ids }, context) => archive(ids, context),
      /** Push tokens aren't kept: no service that reaches phones is connected here. */
      registerPushToken: (_, __, { requireUser }) => Boolean(requireUser()),
      updateAlertPinning: (_, { input }, context) => pin(input, context),
      updateNotificationPreferenceChannel: (
        _,
        { preferenceId, channelType, enabled },
        { world, requireUser },
      ) => {
        notificationChoices(world).choose(requireUser().id, preferenceId, channelType, enabled);
        return true;
      },
    },
  },
};

function listNotifications(context: RequestContext) {
  const news = notifications(context.world).of(context.requireUser().id);
  return {
    alerts: news
      .sort((a, b) => b.added - a.added)
      .map((notification) => notificationAlert(notification, context)),
    pinnedAlerts: [],
    groupOptions: [],
    sortOptions: [],
  };
}

/** The caller's own rows behind these ids; ids of others lead nowhere. */
function findOwn(alertIds: readonly string[], context: RequestContext) {
  const caller = context.requireUser();
  return {
    chats: inboxOf(caller, context)
      .filter((discussion) => alertIds.includes(chatAlertId(discussion)))
      .flatMap((discussion) => memberOf(discussion, caller.id) ?? []),
    news: notifications(context.world)
      .of(caller.id)
      .filter(({ id }) => alertIds.includes(id)),
  };
}

function markRead(alertIds: readonly string[], isRead: boolean, context: RequestContext) {
  const { chats, news } = findOwn(alertIds, context);
  for (const member of chats) member.isUnread = !isRead;
  for (const notification of news) notification.isRead = isRead;
  return tellOtherDevices(context);
}

function archive(alertIds: readonly string[], context: RequestContext) {
  const { chats, news } = findOwn(alertIds, context);
  for (const member of chats) Object.assign(member, { isArchived: true, isPinned: false });
  for (const { id } of news) notifications(context.world).delete(id);
  return tellOtherDevices(context);
}

function tellOtherDevices(context: RequestContext) {
  context.world.publish(context.requireUser().id, 'alert_count_change', {});
  return true;
}

function pin({ alertId, action }: UpdateAlertPinningInput, context: RequestContext) {
  const caller = context.requireUser();
  const [member] = findOwn([alertId], context).chats;
  if (!member) throw notFound('This conversation no longer exists.');
  const pinned = inboxOf(caller, context).filter((discussion) => memberOf(discussion, caller.id)?.isPinned);
  if (action === 'PIN' && !member.isPinned && pinned.length >= MOST_PINNED) {
    throw refusal({
      code: 'TOO_MANY_PINNED',
      title: 'No room for another pin',
      message: `You can pin up to ${MOST_PINNED} conversations. Unpin one first.`,
    });
  }
  member.isPinned = action === 'PIN';
  return { success: true };
}
