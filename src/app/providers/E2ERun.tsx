import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { E2EContext, type E2ESettings } from '@/config/E2EContext';
import { messageOf } from '@/data/errors/messageOf';
import { useOnboardingFlow } from '@/domain/onboarding/OnboardingFlowProvider';
import { Text } from '@/kit/core/Text';
import { splash } from '@/platform/screen/splash';
import { setOnboardingSteps } from '@/state/slices/onboarding';
import { useAppDispatch } from '@/state/store';
import type { InitialProps } from '../App';
import { setExperimentOverrides } from './setExperimentOverrides';

/** Launch arguments can be texts, such as "false". */
const toFlag = (value: unknown) => (value === undefined ? undefined : value !== false && value !== 'false');

/** Holds the screens back until all that the run asked for is in place, and shows why where that fails. */
export function E2ERun({ initialProps, children }: PropsWithChildren<{ initialProps: InitialProps }>) {
  const dispatch = useAppDispatch();
  const { planOnboarding } = useOnboardingFlow();
  const [isReady, setIsReady] = useState(false);
  const [error, setError] = useState<unknown>();
  const [settings] = useState<E2ESettings>(() => ({
    shouldShowInterstitialAd: toFlag(initialProps.shouldShowInterstitialAd),
  }));

  const prepare = useEffectEvent(async () => {
    splash.hide();
    if (toFlag(initialProps.shouldShowLocationPicker) === false) {
      const completed = { completed: true };
      dispatch(setOnboardingSteps({ searchLocation: completed, notificationPermissions: completed }));
      // Decided as the app was drawn, before these steps were done.
      planOnboarding([]);
    }
    try {
      await setExperimentOverrides(initialProps);
      setIsReady(true);
    } catch (failure) {
      setError(failure);
    }
  });
  useEffect(() => {
    prepare();
  }, []);

  if (error) {
    return (
      <SafeAreaView>
        <Text>{messageOf(error)}</Text>
      </SafeAreaView>
    );
  }
  return isReady && <E2EContext value={settings}>{children}</E2EContext>;
}
