import { NOT_AVAILABLE_ROUTE } from '@/frame/NotAvailableScreen';
import { LDNavigation } from '@/navigation/LDNavigation';

const navigateToPostFlow = () => {
  LDNavigation.navigateToRoute(NOT_AVAILABLE_ROUTE);
};

/** The one way into posting a listing. */
export const usePostFlowNavigation = () => ({ navigateToPostFlow });
