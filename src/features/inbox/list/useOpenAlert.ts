import { AlertTabType, MessagesElementName, NotificationsElementName } from '@/analytics/inboxNames';
import { PromotionScreenName } from '@/analytics/promotions/promotionNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { ABLY_SUBSCRIPTION_MSG_ALERT_COUNT_CHANGE } from '@/data/realtime/messageNames';
import { useRealtimeConnection } from '@/data/realtime/useRealtimeConnection';
import { useChatNavigation } from '@/domain/chat/useChatNavigation';
import { useInboxActions } from '@/domain/inbox/useInboxActions';
import { useRateUserNavigation } from '@/domain/inbox/useRateUserNavigation';
import { useNavigateToSellFaster } from '@/domain/selling/useNavigateToSellFaster';
import { LDNavigation } from '@/navigation/LDNavigation';
import { NotificationsRoute } from '@/navigation/routes/messages';
import { useNavigateToActionPath } from '@/navigation/useNavigateToActionPath';
import { logError } from '@/platform/debugLog';
import { pushNotifications } from '@/platform/other-apps/pushNotifications';
import type { InboxRowContent } from '../row/InboxRowProps';
import { useInboxAnalytics } from '../useInboxAnalytics';

/** Leads from a row to what it is about, and marks it as read. */
export function useOpenAlert(alertType: AlertTabType) {
  const { logUIEvent } = useInboxAnalytics();
  const { markAlertRead } = useInboxActions();
  const { sendLocalRealtime } = useRealtimeConnection();
  const { navigateToChat } = useChatNavigation();
  const { navigateToRateUser } = useRateUserNavigation();
  const { navigateToSellFaster } = useNavigateToSellFaster();
  const navigateToActionPath = useNavigateToActionPath();

  const logClick = (elementName: string, fields: Record<string, string | undefined>, type?: string) =>
    logUIEvent({
      alertType,
      elementName,
      elementType: AnalyticsElementType.InAppMessage,
      actionType: AnalyticsActionType.Click,
      alertTypeDescription: type,
      additionalFields: fields,
    });

  function openGroup({ objectId, title }: InboxRowContent) {
    logClick(MessagesElementName.GroupedConversation, { item_id: objectId });
    if (!objectId) return;
    LDNavigation.navigateToRoute(NotificationsRoute.GroupedInboxAlerts, {
      listingId: objectId,
      listingTitle: title,
    });
  }

  function openSubject({ type, objectId, actionPath }: InboxRowContent) {
    if (type === 'rating_invitation') navigateToRateUser({ listingId: objectId });
    else if (type === 'sell_faster_invitation') {
      navigateToSellFaster({ listingId: objectId, originScreen: PromotionScreenName.Notifications });
    } else if (actionPath) navigateToActionPath(actionPath);
    else if (objectId) navigateToChat({ discussionId: objectId });
  }

  async function openDiscussion(row: InboxRowContent) {
    const { id, type, objectId, read, eventMetadata } = row;
    if (alertType === AlertTabType.MESSAGE) {
      logClick(MessagesElementName.MessageThread, { message_thread_id: objectId }, type);
    } else {
      logClick(NotificationsElementName.Notification, { item_id: objectId }, type);
    }
    pushNotifications.clearAlert(id).catch((error) => logError(error, 'Clearing a notification'));
    openSubject(row);
    if (read) return;
    try {
      await markAlertRead(id, eventMetadata);
      sendLocalRealtime(ABLY_SUBSCRIPTION_MSG_ALERT_COUNT_CHANGE);
    } catch {
      // The alert stays unread until it is opened again.
    }
  }

  return (row: InboxRowContent) => (row.alertRows?.length ? openGroup(row) : openDiscussion(row));
}
