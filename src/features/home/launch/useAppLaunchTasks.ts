import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { interrupt } from '@/frame/interrupt';
import { LDNavigation } from '@/navigation/LDNavigation';
import { useHasAuthTokens } from '@/state/session/session';
import { useSequentialTakeOvers } from './useSequentialTakeOvers';
import { useShowAddProfileLocationOnAppLaunch } from './useShowAddProfileLocationOnAppLaunch';
import { useShowNotificationRequestOptedOutUsers } from './useShowNotificationRequestOptedOutUsers';
import { useSystemMessages } from './useSystemMessages';

/** Messages opened in this run of the app, shared as two home pages may be open. */
const openedMessages = new Set<string>();

/** New terms have to be accepted first: nothing may cover them. */
function useHasAcceptedTerms() {
  const isSignedIn = useHasAuthTokens();
  const { user } = useCurrentUser();
  return !isSignedIn || (user !== undefined && user.account?.isTermsAccepted !== false);
}

/** Opens by itself what people are to see when the app has started. */
export function useAppLaunchTasks() {
  const isFocused = useIsFocused();
  const hasAcceptedTerms = useHasAcceptedTerms();
  // A link or a reload starts the app on another page, perhaps on a form.
  const isReady = isFocused && hasAcceptedTerms;
  const { systemMessages, acknowledgeTakeover } = useSystemMessages();
  const { uuid, takeoverActionPath } = systemMessages?.takeover ?? {};
  const openMessage = useEffectEvent(() => {
    if (!isReady || !uuid || !takeoverActionPath || openedMessages.has(uuid)) return;
    interrupt(() => {
      openedMessages.add(uuid);
      acknowledgeTakeover();
      LDNavigation.performWhenAvailable(() => LDNavigation.navigateToActionPath(takeoverActionPath));
      return true;
    });
  });
  useEffect(() => openMessage(), [uuid, isReady]);

  const profileLocation = useShowAddProfileLocationOnAppLaunch();
  const notifications = useShowNotificationRequestOptedOutUsers();
  useSequentialTakeOvers(
    [profileLocation.takeOver, notifications.takeOver],
    [profileLocation.isReady, isReady],
  );
}
