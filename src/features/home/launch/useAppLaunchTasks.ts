import { useEffect, useEffectEvent } from 'react';
import { LDNavigation } from '@/navigation/LDNavigation';
import { useSequentialTakeOvers } from './useSequentialTakeOvers';
import { useShowAddProfileLocationOnAppLaunch } from './useShowAddProfileLocationOnAppLaunch';
import { useShowNotificationRequestOptedOutUsers } from './useShowNotificationRequestOptedOutUsers';
import { useSystemMessages } from './useSystemMessages';

/** Of this run of the app: two home pages may be open. */
const openedMessages = new Set<string>();

/** Opens by itself what people are to see when the app has started. */
export function useAppLaunchTasks() {
  const { systemMessages, acknowledgeTakeover } = useSystemMessages();
  const { uuid, takeoverActionPath } = systemMessages?.takeover ?? {};
  const openMessage = useEffectEvent(() => {
    if (!uuid || !takeoverActionPath || openedMessages.has(uuid)) return;
    openedMessages.add(uuid);
    acknowledgeTakeover();
    LDNavigation.performWhenAvailable(() => LDNavigation.navigateToActionPath(takeoverActionPath));
  });
  useEffect(() => openMessage(), [uuid]);

  const profileLocation = useShowAddProfileLocationOnAppLaunch();
  const notifications = useShowNotificationRequestOptedOutUsers();
  useSequentialTakeOvers([profileLocation.takeOver, notifications.takeOver], [profileLocation.isReady]);
}
