import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';

const steps = [
  LDNavigableRoute.PostFlowStep1,
  LDNavigableRoute.PostFlowStep2,
  LDNavigableRoute.PostFlowStep3,
  LDNavigableRoute.PostFlowStep4,
];

/** Walks to a later step through those before it, so that Back leads through them. One lock covers the whole way. */
export function openAtStep(step: number | undefined) {
  if (!step || step < 1 || step >= steps.length) return;
  const openFrom = (position: number) => (lockContext?: string) => {
    const route = steps[position];
    if (!route || position > step) return;
    LDNavigation.navigateToRoute(route, undefined, {
      lockContext,
      navigationCompletionCallback: openFrom(position + 1),
    });
  };
  LDNavigation.performWhenAvailable(openFrom(1));
}
