import type { AlertTabType } from '@/analytics/inboxNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { ABLY_SUBSCRIPTION_MSG_ALERT_COUNT_CHANGE } from '@/data/realtime/messageNames';
import { useRealtimeConnection } from '@/data/realtime/useRealtimeConnection';
import { useInboxActions } from '@/domain/inbox/useInboxActions';
import { usePresentError } from '@/frame/usePresentError';
import { ModularFeedExplicitRoutes } from '@/graphql/generated/schema';
import { useHaptic } from '@/kit/core/hooks/useHaptic';
import { NotificationsRoute } from '@/navigation/routes/messages';
import { FeedRoute } from '@/navigation/routes/search';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { randomUUID } from '@/platform/device/random';
import type { InboxRowContent } from '../row/InboxRowProps';
import { useInboxState } from '../state/InboxStateContext';
import { useInboxAnalytics } from '../useInboxAnalytics';
import { useOpenAlert } from './useOpenAlert';

/** Actions on the rows of a list, by tap, long press or swipe. */
export function useAlertActions(alertType: AlertTabType) {
  const { logUIEvent } = useInboxAnalytics();
  const { refetchInbox, isEditing, setIsEditing, selectedAlertIds, setSelectedAlertIds } = useInboxState();
  const { archiveAlerts, pinAlert } = useInboxActions();
  const { sendLocalRealtime } = useRealtimeConnection();
  const { hapticFeedback } = useHaptic();
  const navigation = useStackNavigation();
  const openAlert = useOpenAlert(alertType);
  const presentError = usePresentError();

  const toggle = (id: string) =>
    setSelectedAlertIds(
      selectedAlertIds.includes(id)
        ? selectedAlertIds.filter((selected) => selected !== id)
        : [...selectedAlertIds, id],
    );

  return {
    handleTap: (row: InboxRowContent) => (isEditing ? toggle(row.id) : openAlert(row)),

    handleLongPress({ id }: InboxRowContent) {
      hapticFeedback('medium');
      setIsEditing(true);
      setSelectedAlertIds([id]);
    },

    /** Archives an alert; answers whether its row is gone. */
    async archiveRow(id: string, objectId: string | undefined, type: string): Promise<boolean> {
      logUIEvent({
        alertType,
        screenName: NotificationsRoute.Inbox,
        elementName: objectId ?? '',
        elementType: AnalyticsElementType.InAppMessage,
        actionType: AnalyticsActionType.Delete,
        alertTypeDescription: type,
      });
      try {
        await archiveAlerts([id]);
        sendLocalRealtime(ABLY_SUBSCRIPTION_MSG_ALERT_COUNT_CHANGE);
        return true;
      } catch (error) {
        presentError({ error });
        return false;
      }
    },

    showSimilarListings: (discussionId: string | undefined) =>
      navigation.navigate(FeedRoute.SimilarItemsFeed, {
        discussionId,
        explicitRoute: ModularFeedExplicitRoutes.SimilarExcludeSeller,
        originScreenName: NotificationsRoute.Inbox,
        userSearchId: randomUUID(),
      }),

    async pinRow(id: string, isPinned: boolean) {
      await pinAlert(id, isPinned).catch((error) => presentError({ error }));
      refetchInbox();
    },
  };
}
