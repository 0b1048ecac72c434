import { Suspense } from 'react';
import {
  useIsPhoenixOnboardingShown,
  usePhoenixPostFlowOnboarding,
} from '@/domain/ai-posting/usePhoenixPostFlowOnboarding';
import { lazyPart } from '@/kit/core/lazyPart';

const PhoenixOnboardingBottomSheet = lazyPart(() =>
  import('@/features/ai-posting/onboarding/PhoenixOnboardingBottomSheet').then(
    (module) => module.PhoenixOnboardingBottomSheet,
  ),
);

/** Lies above all screens: the one that asked for it may be replaced meanwhile. */
export function PostFlowInvitation() {
  const isShown = useIsPhoenixOnboardingShown();
  const { hideOnboarding } = usePhoenixPostFlowOnboarding();
  return isShown ? (
    <Suspense>
      <PhoenixOnboardingBottomSheet onClose={hideOnboarding} />
    </Suspense>
  ) : null;
}
