import { useEffect, useEffectEvent } from 'react';
import { useOnboardingFlow } from '@/domain/onboarding/OnboardingFlowProvider';
import { OnboardingRoute } from '@/navigation/routes/onboarding';
import { selectOnboardingSteps, setOnboardingSteps } from '@/state/slices/onboarding';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useBuyerInterestPrefetching } from './interests/useBuyerInterestPrefetching';
import { mixInNotificationPermissionsToOnboardingStateIfNeeded } from './push/mixInNotificationPermissionsToOnboardingStateIfNeeded';
import { useOnboardingPushPrimerOptedOutUsers } from './push/useOnboardingPushPrimerOptedOutUsers';

/** While people choose their place, finds out what else has to be asked. */
export function usePlanOnboarding() {
  const dispatch = useAppDispatch();
  const onboardingSteps = useAppSelector(selectOnboardingSteps);
  const { planOnboarding } = useOnboardingFlow();
  const { isLoading, shouldRequestPushPermissionsForOptedOutUsers } =
    useOnboardingPushPrimerOptedOutUsers(false);
  useBuyerInterestPrefetching();

  const pushRoutes = (steps: typeof onboardingSteps) => {
    if (!steps.notificationPermissions?.completed) return [OnboardingRoute.OnboardingPushNotification];
    return shouldRequestPushPermissionsForOptedOutUsers()
      ? [OnboardingRoute.OnboardingPushNotificationOptedOut]
      : [];
  };
  const plan = useEffectEvent(async () => {
    const known = await mixInNotificationPermissionsToOnboardingStateIfNeeded({ onboardingSteps });
    if (known) dispatch(setOnboardingSteps(known));
    const steps = { ...onboardingSteps, ...known };
    planOnboarding([
      OnboardingRoute.OnboardingSearchLocation,
      ...pushRoutes(steps),
      OnboardingRoute.OnboardingBuyerInterestSelection,
    ]);
  });
  useEffect(() => {
    if (!isLoading) plan();
  }, [isLoading]);
}
