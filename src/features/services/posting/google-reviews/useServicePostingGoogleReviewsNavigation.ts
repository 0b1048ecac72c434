import { ServicePostingGoogleReviewsRoute as Route } from '@/navigation/routes/services';
import { useStackNavigation } from '@/navigation/useStackNavigation';

/** The steps by which reviews are brought over, and the way back to the form. */
export function useServicePostingGoogleReviewsNavigation() {
  const navigation = useStackNavigation();
  const open = (screen: string) => () => navigation.navigate(Route.PostServiceGoogleReviewsStack, { screen });
  return {
    navigateToGoogleBusinessList: open(Route.PostServiceGoogleBusinessList),
    navigateToGoogleAddReviews: open(Route.PostServiceGoogleAddReviews),
    navigateToGoogleReviewsSuccess: open(Route.PostServiceGoogleReviewsSuccess),
    leaveGoogleReviews: () => navigation.getParent()?.goBack(),
  };
}
