import { useOnboardingFlow } from '@/domain/onboarding/OnboardingFlowProvider';
import { PushPermissionRunnerKeys } from '@/domain/permissions/push/pushPromptOccasions';
import { APP_LAUNCH_PROMPT } from '@/domain/permissions/push/pushPrompts.messages';
import { usePushPromptWithCustomRunner } from '@/domain/permissions/push/usePushPromptWithCustomRunner';
import { useIsLoggedIn } from '@/state/session/session';

/** Asks people who have notifications off to allow them after all. */
export function useShowNotificationRequestOptedOutUsers() {
  const { showPromptIfPossible } = usePushPromptWithCustomRunner({ shouldCheckCooldown: true });
  const isLoggedIn = useIsLoggedIn();
  const { onboardingFlowActive } = useOnboardingFlow();
  return {
    takeOver: async () =>
      isLoggedIn &&
      // Onboarding asks for notifications by itself.
      !onboardingFlowActive &&
      showPromptIfPossible({
        runnerKey: PushPermissionRunnerKeys.AppLaunch,
        iconVariant: 'NotificationsOutlined',
        dialogText: APP_LAUNCH_PROMPT,
      }),
  };
}
