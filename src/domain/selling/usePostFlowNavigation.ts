import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';

const navigateToPostFlow = () => {
  LDNavigation.navigateToRoute(LDNavigableRoute.PostStack);
};

/** The one way into posting a listing. */
export const usePostFlowNavigation = () => ({ navigateToPostFlow });
