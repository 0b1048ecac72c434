import { OnboardingRoute } from '@/navigation/routes/onboarding';
import type { OnboardingSteps } from '@/state/slices/onboarding';

/** Marks a step that is always asked when it is planned: only people who were asked before get it. */
const ALWAYS_VISIT_THIS_ROUTE_IF_PRESENT = 'ALWAYS_VISIT_THIS_ROUTE_IF_PRESENT';

const stepsOfRoutes: Partial<Record<string, string>> = {
  [OnboardingRoute.OnboardingSearchLocation]: 'searchLocation',
  [OnboardingRoute.OnboardingPushNotification]: 'notificationPermissions',
  [OnboardingRoute.OnboardingPushNotificationOptedOut]: ALWAYS_VISIT_THIS_ROUTE_IF_PRESENT,
  [OnboardingRoute.OnboardingBuyerInterestSelection]: 'buyerInterests',
};

/** The next screen behind the current one with something left to ask. */
export function findNextRouteNeedingCompletion(
  currentRoute: string,
  order: readonly string[],
  steps: OnboardingSteps,
): string | undefined {
  const index = order.indexOf(currentRoute);
  if (index < 0) return undefined;
  return order.slice(index + 1).find((route) => {
    const step = stepsOfRoutes[route];
    return step !== undefined && !steps[step]?.completed;
  });
}
