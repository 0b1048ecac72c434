import { useEffect } from 'react';
import { useAppState } from '@/platform/appState';
import { logError } from '@/platform/debugLog';
import { pushNotifications } from '@/platform/pushNotifications';
import { useDiscussionData } from '../discussion/DiscussionDataContext';

/** Who reads a chat has no more use for the notifications about it, nor for those that came while they were away. */
export function useChatPushManager() {
  const alertId = useDiscussionData().discussion?.alertId;
  const isActive = useAppState() === 'active';
  useEffect(() => {
    if (!alertId || !isActive) return;
    pushNotifications.clearAlert(alertId).catch((error) => logError(error, 'Clearing a notification'));
  }, [alertId, isActive]);
}
