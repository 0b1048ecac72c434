import { createContext, type PropsWithChildren, useContext, useEffect, useEffectEvent } from 'react';
import { useStatsigClient } from '@/config/experiments/useExperiment';
import {
  ABLY_SUBSCRIPTION_MSG_ALERT_COUNT_CHANGE,
  ABLY_SUBSCRIPTION_MSG_NEW_CHAT_MESSAGE,
  ABLY_SUBSCRIPTION_MSG_NEW_NOTIFICATION,
} from '@/data/realtime/messageNames';
import type { RealtimeMessage } from '@/data/realtime/realtimeStream';
import { useRealtimeConnection } from '@/data/realtime/useRealtimeConnection';
import { useIsLoggedIn } from '@/state/session/session';
import { type UnreadAlertCount, useUnreadAlertCountDataHandler } from './useUnreadAlertCountDataHandler';

const countChanges = new Set<string | undefined>([
  ABLY_SUBSCRIPTION_MSG_NEW_CHAT_MESSAGE,
  ABLY_SUBSCRIPTION_MSG_NEW_NOTIFICATION,
  ABLY_SUBSCRIPTION_MSG_ALERT_COUNT_CHANGE,
]);

interface AlertCount {
  /** Unread counts; absent while nobody is signed in and until the first answer. */
  unreadAlertCount?: UnreadAlertCount;
}

export const InboxAlertCountContext = createContext<AlertCount>({});

export const useInboxAlertCount = () => useContext(InboxAlertCountContext);

/** Keeps the count behind every unread badge true, on whichever device something is received or read. */
export function InboxAlertCountProvider({ children }: PropsWithChildren) {
  const isLoggedIn = useIsLoggedIn();
  const { connected, subscribe } = useRealtimeConnection();
  const { client, checkGate } = useStatsigClient();
  const { unreadAlertCount, fetchUnreadAlertCount, updateUnreadAlertCount } =
    useUnreadAlertCountDataHandler();

  // Missed changes: while there is no connection, nothing tells of them.
  const catchUp = useEffectEvent(fetchUnreadAlertCount);
  useEffect(() => {
    if (connected) catchUp();
  }, [connected]);

  const follow = useEffectEvent(({ name, data }: RealtimeMessage) => {
    if (!countChanges.has(name)) return;
    const isTrusted = client.loadingStatus !== 'Loading' && checkGate('comms_embedded_ably_badge_count');
    const count = isTrusted ? readBadgeCount(data) : undefined;
    if (count) updateUnreadAlertCount(count);
    else fetchUnreadAlertCount();
  });
  useEffect(() => {
    if (!isLoggedIn) return undefined;
    const subscription = subscribe((message) => follow(message));
    return () => subscription.unsubscribe();
  }, [isLoggedIn, subscribe]);

  return <InboxAlertCountContext value={{ unreadAlertCount }}>{children}</InboxAlertCountContext>;
}

/** Unread counts that a message brings along. */
function readBadgeCount({ badgeCount }: RealtimeMessage['data']): UnreadAlertCount | undefined {
  const { total, count_by_filter: counts } = { ...(badgeCount as BadgeCount | undefined) };
  if (total === undefined || counts?.notifications === undefined) return undefined;
  return { __typename: 'UnreadNotificationCount', ...counts, notifications: counts.notifications, total };
}

interface BadgeCount {
  total?: number;
  count_by_filter?: Record<string, number>;
}
