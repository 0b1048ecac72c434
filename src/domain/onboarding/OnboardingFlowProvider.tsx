import { createContext, type PropsWithChildren, use, useState } from 'react';
import { LDNavigation } from '@/navigation/LDNavigation';
import { OnboardingRoute } from '@/navigation/routes/onboarding';
import { selectOnboardingSteps } from '@/state/slices/onboarding';
import { useAppSelector } from '@/state/store';

const { OnboardingSearchLocation, OnboardingBuyerInterestSelection } = OnboardingRoute;

interface OnboardingFlow {
  /** The first steps in their order; none once they are over, or if there was nothing to ask. */
  onboardingNavigationOrder: readonly string[];
  /** Until it ends nothing else opens, also no link. */
  onboardingFlowActive: boolean;
  /** Says what else is to be asked. */
  planOnboarding: (order: readonly string[]) => void;
  /** Leads Home. */
  completeOnboarding: () => void;
}

const OnboardingFlowContext = createContext<OnboardingFlow>({
  onboardingNavigationOrder: [],
  onboardingFlowActive: false,
  planOnboarding: () => {},
  completeOnboarding: () => {},
});

/** The screens that come before all others on a phone that doesn't know yet where to search. */
export const useOnboardingFlow = () => use(OnboardingFlowContext);

export function OnboardingFlowProvider({ children }: PropsWithChildren) {
  const { searchLocation } = useAppSelector(selectOnboardingSteps);
  // Fixed at the start: a finished step stays in the order, as the next one is looked for behind it.
  const [order, planOnboarding] = useState<readonly string[]>(() =>
    searchLocation?.completed ? [] : [OnboardingSearchLocation, OnboardingBuyerInterestSelection],
  );
  const completeOnboarding = () =>
    LDNavigation.performWhenAvailable(() => {
      LDNavigation.resetToHome();
      planOnboarding([]);
    });
  const flow = {
    onboardingNavigationOrder: order,
    onboardingFlowActive: order.length > 0,
    planOnboarding,
    completeOnboarding,
  };
  return <OnboardingFlowContext value={flow}>{children}</OnboardingFlowContext>;
}
