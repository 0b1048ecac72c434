import { useEffect, useEffectEvent } from 'react';
import { useRequestPushNotificationPermission } from '@/domain/permissions/push/useRequestPushNotificationPermission';
import { Screen } from '@/frame/Screen';
import { OnboardingRoute } from '@/navigation/routes/onboarding';
import { OS } from '@/platform/device/os';
import { useOnboardingAnalytics } from '../useOnboardingAnalytics';
import { useOnboardingNavigation } from '../useOnboardingNavigation';
import { useOnboardingStep } from '../useOnboardingStep';

const ROUTE = OnboardingRoute.OnboardingPushNotification;

/** Android's question waits, or it would come up before the screen has slid in. */
const DELAY = { android: 300, ios: 0 }[OS];

/** Empty screen behind the phone's own question about notifications. */
export function OnboardingPushNotificationScreen() {
  const { requestNotificationPermissionForFirstTime } = useRequestPushNotificationPermission();
  const { trackNotificationPermissionResult } = useOnboardingAnalytics();
  const { completeStep } = useOnboardingNavigation();
  useOnboardingStep(ROUTE);

  const lead = useEffectEvent(() => completeStep('notificationPermissions'));
  const ask = useEffectEvent(() =>
    requestNotificationPermissionForFirstTime()
      .then(trackNotificationPermissionResult)
      .catch(() => undefined)
      .then(lead),
  );
  useEffect(() => {
    const timer = setTimeout(() => ask(), DELAY);
    return () => clearTimeout(timer);
  }, []);

  return <Screen name={ROUTE} />;
}
