import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { ABLY_SUBSCRIPTION_MSG_ALERT_COUNT_CHANGE } from '@/data/realtime/messageNames';
import { useRealtimeConnection } from '@/data/realtime/useRealtimeConnection';
import { useInboxActions } from '@/domain/inbox/useInboxActions';
import { useAndroidBackButton } from '@/frame/useAndroidBackButton';
import { usePresentError } from '@/frame/usePresentError';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useInboxState } from '../state/InboxStateContext';
import { deleteBodyMessage, bulkMessages as messages, updateBodyMessage } from './bulk.messages';

/** Number of chosen rows from which on an action has to be confirmed. */
const MANY = 20;

interface BulkAction {
  bulkAction: () => Promise<void>;
  title: string;
  body: string;
  affirmText: string;
  loadingMessage: string;
  successMessage?: string;
}

/** What can be done with the chosen rows. The choice ends with it, and when another tab is opened. */
export function useBulkActions() {
  const { formatMessage } = useIntl();
  const { selectedAlertIds, setIsEditing } = useInboxState();
  const { archiveAlerts, bulkUpdateAlertRead, ...progress } = useInboxActions();
  const { sendLocalRealtime } = useRealtimeConnection();
  const { startLoading, setSuccessful, stopLoading } = useLoadingState();
  const presentError = usePresentError();
  const ids = [...selectedAlertIds];
  const length = ids.length;

  const navigation = useNavigation();
  const route = useRoute();
  const endChoice = useEffectEvent(() => {
    const { type, routes, index } = navigation.getState() ?? {};
    // Rows stay chosen while a dialog covers the list; only another tab ends the choice.
    if (type === 'tab' && routes?.[index ?? 0]?.key !== route.key) setIsEditing(false);
  });
  useOnFocus(undefined, () => endChoice());

  useAndroidBackButton(() => {
    setIsEditing(false);
    return true;
  });

  const { run: executeBulkAction } = useSingleAction(async (action: BulkAction) => {
    startLoading(action.loadingMessage);
    try {
      await action.bulkAction();
    } catch (error) {
      stopLoading();
      presentError({ error });
      return;
    }
    setSuccessful(action.successMessage);
    sendLocalRealtime(ABLY_SUBSCRIPTION_MSG_ALERT_COUNT_CHANGE);
    setIsEditing(false);
  });

  function handleBulkAction(action: BulkAction) {
    if (length < MANY) {
      executeBulkAction(action);
      return;
    }
    LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
      title: action.title,
      body: action.body,
      affirmText: action.affirmText,
      rejectText: formatMessage(messages.reject),
      onAffirm: () => executeBulkAction(action),
    });
  }

  return {
    isDeleting: progress.archiveAlertsLoading,
    isUpdating: progress.bulkUpdateAlertReadLoading,

    deleteSelected: () =>
      handleBulkAction({
        bulkAction: () => archiveAlerts(ids),
        title: formatMessage(messages.deleteTitle),
        body: formatMessage(deleteBodyMessage, { length }),
        affirmText: formatMessage(messages.deleteAffirm),
        loadingMessage: formatMessage(messages.deleting),
        successMessage: formatMessage(messages.deleted),
      }),

    updateRead: (read: boolean) =>
      handleBulkAction({
        bulkAction: () => bulkUpdateAlertRead(read, ids),
        title: formatMessage(messages.updateTitle),
        body: formatMessage(updateBodyMessage, { length }),
        affirmText: formatMessage(read ? messages.markReadAffirm : messages.markUnreadAffirm),
        loadingMessage: formatMessage(messages.updating),
      }),
  };
}
