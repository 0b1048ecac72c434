import { useEffect, useEffectEvent } from 'react';
import { mixInNotificationPermissionsToOnboardingStateIfNeeded } from '@/domain/onboarding/mixInNotificationPermissionsToOnboardingStateIfNeeded';
import { useOnboardingFlow } from '@/domain/onboarding/OnboardingFlowProvider';
import { useBuyerInterestPrefetching } from '@/domain/onboarding/useBuyerInterestPrefetching';
import { useOnboardingPushPrimerOptedOutUsers } from '@/domain/onboarding/useOnboardingPushPrimerOptedOutUsers';
import { OnboardingRoute } from '@/navigation/routes/onboarding';
import { selectOnboardingSteps, setOnboardingSteps } from '@/state/slices/onboarding';
import { useAppDispatch, useAppSelector } from '@/state/store';

/** While people choose their place, finds out what else has to be asked. */
export function usePlanOnboarding() {
  const dispatch = useAppDispatch();
  const onboardingSteps = useAppSelector(selectOnboardingSteps);
  const { planOnboarding } = useOnboardingFlow();
  const { isLoading, shouldRequestPushPermissionsForOptedOutUsers } =
    useOnboardingPushPrimerOptedOutUsers(false);
  useBuyerInterestPrefetching();

  const plan = useEffectEvent(async () => {
    const known = await mixInNotificationPermissionsToOnboardingStateIfNeeded({ onboardingSteps });
    if (known) dispatch(setOnboardingSteps(known));
    const steps = { ...onboardingSteps, ...known };
    planOnboarding([OnboardingRoute.OnboardingSearchLocation, ...pushRoutes(steps), interests]);
  });
  const pushRoutes = (steps: typeof onboardingSteps) => {
    if (!steps.notificationPermissions?.completed) return [OnboardingRoute.OnboardingPushNotification];
    return shouldRequestPushPermissionsForOptedOutUsers()
      ? [OnboardingRoute.OnboardingPushNotificationOptedOut]
      : [];
  };
  useEffect(() => {
    if (!isLoading) plan();
  }, [isLoading]);
}

const interests = OnboardingRoute.OnboardingBuyerInterestSelection;
