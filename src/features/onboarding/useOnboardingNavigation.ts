import { useNavigation, useRoute } from '@react-navigation/native';
import { useOnboardingFlow } from '@/domain/onboarding/OnboardingFlowProvider';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { type OnboardingSteps, selectOnboardingSteps, setOnboardingSteps } from '@/state/slices/onboarding';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { findNextRouteNeedingCompletion } from './findNextRouteNeedingCompletion';

/** Leads from one of the first steps to the next, or Home. */
export function useOnboardingNavigation() {
  const { name } = useRoute();
  const navigation = useStackNavigation();
  const { isFocused } = useNavigation();
  const dispatch = useAppDispatch();
  const steps = useAppSelector(selectOnboardingSteps);
  const { onboardingNavigationOrder, completeOnboarding } = useOnboardingFlow();

  function navigateToNextScreenOrCompleteFlow() {
    const next = findNextRouteNeedingCompletion(name, onboardingNavigationOrder, steps);
    if (next) navigation.navigate(next);
    else completeOnboarding();
  }

  return {
    navigateToNextScreenOrCompleteFlow,
    /** The step is not asked about again. */
    completeStep(step: keyof OnboardingSteps) {
      // An answer that comes late has nothing to lead on from.
      if (!isFocused()) return;
      dispatch(setOnboardingSteps({ [step]: { completed: true } }));
      navigateToNextScreenOrCompleteFlow();
    },
  };
}
