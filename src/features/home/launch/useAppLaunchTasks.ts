import { useEffect, useEffectEvent } from 'react';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { LDNavigation } from '@/navigation/LDNavigation';
import { useHasAuthTokens } from '@/state/session/session';
import { useSequentialTakeOvers } from './useSequentialTakeOvers';
import { useShowAddProfileLocationOnAppLaunch } from './useShowAddProfileLocationOnAppLaunch';
import { useShowNotificationRequestOptedOutUsers } from './useShowNotificationRequestOptedOutUsers';
import { useSystemMessages } from './useSystemMessages';

/** Of this run of the app: two home pages may be open. */
const openedMessages = new Set<string>();

/** Whoever has new terms to accept reads these first: nothing may cover them. */
function useHasAcceptedTerms() {
  const isSignedIn = useHasAuthTokens();
  const { user } = useCurrentUser();
  return !isSignedIn || (user !== undefined && user.account?.isTermsAccepted !== false);
}

/** Opens by itself what people are to see when the app has started. */
export function useAppLaunchTasks() {
  const hasAcceptedTerms = useHasAcceptedTerms();
  const { systemMessages, acknowledgeTakeover } = useSystemMessages();
  const { uuid, takeoverActionPath } = systemMessages?.takeover ?? {};
  const openMessage = useEffectEvent(() => {
    if (!hasAcceptedTerms || !uuid || !takeoverActionPath || openedMessages.has(uuid)) return;
    openedMessages.add(uuid);
    acknowledgeTakeover();
    LDNavigation.performWhenAvailable(() => LDNavigation.navigateToActionPath(takeoverActionPath));
  });
  useEffect(() => openMessage(), [uuid, hasAcceptedTerms]);

  const profileLocation = useShowAddProfileLocationOnAppLaunch();
  const notifications = useShowNotificationRequestOptedOutUsers();
  useSequentialTakeOvers(
    [profileLocation.takeOver, notifications.takeOver],
    [profileLocation.isReady, hasAcceptedTerms],
  );
}
