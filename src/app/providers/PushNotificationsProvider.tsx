import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { defineMessage, useIntl } from 'react-intl';
import { PUSH_OPEN_EVENT } from '@/analytics/eventNames';
import { useNRTAnalytics } from '@/analytics/live-events/useNRTAnalytics';
import { logEvent } from '@/analytics/logEvent';
import { ABLY_SUBSCRIPTION_MSG_ALERT_COUNT_CHANGE } from '@/data/realtime/messageNames';
import { useRealtimeConnection } from '@/data/realtime/useRealtimeConnection';
import { useInboxAlertCount } from '@/domain/inbox/InboxAlertCountProvider';
import { useInboxActions } from '@/domain/inbox/useInboxActions';
import { logError } from '@/platform/debugLog';
import { type OpenedNotification, pushNotifications } from '@/platform/other-apps/pushNotifications';
import { useAuthUserLoggedOutEffect } from '@/state/session/sessionChanges';
import { usePushRegistration } from './usePushRegistration';

const channel = defineMessage({
  id: 'push-notifications.channel',
  defaultMessage: 'Messages, offers and alerts',
  description: 'What the app notifies of, in the settings of an Android phone',
});

const showCount = (count: number) =>
  pushNotifications.setBadgeCount(count).catch((error) => logError(error, 'Number on the icon'));

/** Ties the notifications of the phone to who is signed in, and to their inbox. */
export function PushNotificationsProvider({ children }: PropsWithChildren) {
  const unread = useInboxAlertCount().unreadAlertCount?.total;
  const { markAlertRead } = useInboxActions();
  const { sendLocalRealtime } = useRealtimeConnection();
  const liveEvents = useNRTAnalytics();
  const channelName = useIntl().formatMessage(channel);
  usePushRegistration();

  useEffect(() => {
    pushNotifications.nameChannel(channelName).catch((error) => logError(error, 'Naming notifications'));
  }, [channelName]);

  useEffect(() => {
    if (unread != null) void showCount(unread);
  }, [unread]);

  // Notifications are cleared at log-out: the next person to hold the phone must not read them.
  useAuthUserLoggedOutEffect(() => {
    void showCount(0);
    pushNotifications.clear().catch((error) => logError(error, 'Clearing notifications'));
  });

  const markRead = async ({ alertId, alertMetadata, threadId }: OpenedNotification) => {
    if (!alertId) return;
    await markAlertRead(alertId, alertMetadata);
    // Chat messages are counted by the chat itself as they are read.
    if (!threadId) sendLocalRealtime(ABLY_SUBSCRIPTION_MSG_ALERT_COUNT_CHANGE);
  };
  const follow = useEffectEvent((notification: OpenedNotification) => {
    if (!notification.alertId && !notification.alertMetadata) return;
    // The notification opens its page even if it can't be marked as read.
    markRead(notification).catch(() => undefined);
    const { analyticsData = {} } = notification;
    liveEvents.logEvent({
      type: 'com.lindora.v2.PushOpenEvent',
      version: '0.1',
      push_notification: analyticsData,
    });
    logEvent(PUSH_OPEN_EVENT, analyticsData);
  });
  useEffect(() => {
    const launch = pushNotifications.getLaunchNotification();
    if (launch) follow(launch);
    return pushNotifications.onOpened((notification) => follow(notification));
  }, []);

  return children;
}
