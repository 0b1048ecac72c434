import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';

/** The way to how the seller's promoted listings have done. */
export const useNavigateToPromotionResults = () => ({
  navigateToPromotionResults: () => LDNavigation.navigateToRoute(LDNavigableRoute.PromotionResults),
});
