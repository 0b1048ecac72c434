import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { logError } from '@/platform/debugLog';
import { useAppState } from '@/platform/device/appState';
import { pushNotifications } from '@/platform/other-apps/pushNotifications';
import { useDiscussionData } from '../discussion/DiscussionDataContext';

/** Who reads a chat has no use for notifications about it: neither for new ones, nor for those that came before. */
export function useChatPushManager() {
  const alertId = useDiscussionData().discussion?.alertId;
  const isActive = useAppState() === 'active';
  const isRead = useIsFocused() && isActive;
  useEffect(() => {
    if (!alertId || !isRead) return undefined;
    pushNotifications.clearAlert(alertId).catch((error) => logError(error, 'Clearing a notification'));
    return pushNotifications.muteAlert(alertId);
  }, [alertId, isRead]);
}
