import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { LDRunner } from '@/state/runner/LDRunner';
import { useIsLoggedIn } from '@/state/session/session';
import type { PushPermissionRunnerKeys } from './pushPromptOccasions';
import type { PushPromptText } from './pushPrompts.messages';
import { usePushPromptWithCustomRunner } from './usePushPromptWithCustomRunner';

interface FirstTime {
  runnerKey: PushPermissionRunnerKeys;
  dialogText: PushPromptText;
  /** First time: the server's word on whether it was. */
  checkIsFirst: () => Promise<boolean>;
}

/** Notification request for people who have just begun to need them. It never comes later. */
export function useFirstTimeNotificationRequest({ runnerKey, dialogText, checkIsFirst }: FirstTime) {
  const screen = use(NavigationContext);
  const isLoggedIn = useIsLoggedIn();
  const { showPromptIfPossible } = usePushPromptWithCustomRunner({ shouldCheckCooldown: true });

  async function checkNetworkCall() {
    const isFirst = await checkIsFirst().catch(() => false);
    if (!isFirst) await LDRunner(runnerKey).runOnce(() => undefined);
    // People who have gone on to something else, such as an offer, aren't held up.
    return isFirst && screen?.isFocused() !== false;
  }

  return {
    // Notification request, often handed over before somebody signs in, and run after it.
    requestPushNotificationPermission: useStableCallback((): void => {
      if (!isLoggedIn) return;
      showPromptIfPossible({
        runnerKey,
        dialogText,
        cancelable: true,
        iconVariant: 'BellOutlined',
        checkNetworkCall,
      });
    }),
  };
}
