import { createContext, type PropsWithChildren, use, useState } from 'react';
import { LDNavigation } from '@/navigation/LDNavigation';
import { OnboardingRoute } from '@/navigation/routes/onboarding';
import { selectOnboardingSteps } from '@/state/slices/onboarding';
import { useAppSelector } from '@/state/store';

const { OnboardingSearchLocation, OnboardingBuyerInterestSelection } = OnboardingRoute;

interface OnboardingFlow {
  /** Onboarding steps in their order; none once they are over, or if there was nothing to ask. */
  onboardingNavigationOrder: readonly string[];
  /** Onboarding runs: until it ends nothing else opens, also no link. */
  onboardingFlowActive: boolean;
  /** Plans the onboarding steps: what else is to be asked. */
  planOnboarding: (order: readonly string[]) => void;
  /** Ends the onboarding and leads Home. */
  completeOnboarding: () => void;
}

const OnboardingFlowContext = createContext<OnboardingFlow>({
  onboardingNavigationOrder: [],
  onboardingFlowActive: false,
  planOnboarding: () => {},
  completeOnboarding: () => {},
});

/** Onboarding: the screens that come before all others on a phone that doesn't know yet where to search. */
export const useOnboardingFlow = () => use(OnboardingFlowContext);

export function OnboardingFlowProvider({ children }: PropsWithChildren) {
  const { searchLocation } = useAppSelector(selectOnboardingSteps);
  // Onboarding order is fixed at the start: a finished step stays, as the next one is looked for behind it.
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
