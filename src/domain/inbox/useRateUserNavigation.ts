import { StackActions, useNavigation } from '@react-navigation/native';
import { RateUserRoute } from '@/navigation/routes/people';

interface RateUserParams {
  /** What was bought or sold. */
  listingId?: string;
  hasActiveSubscription?: boolean;
  isPromoted?: boolean;
}

export function useRateUserNavigation() {
  const navigation = useNavigation();
  return {
    /** A sale can follow another: each rating gets a screen of its own above the caller. */
    navigateToRateUser: ({ listingId, hasActiveSubscription, isPromoted }: RateUserParams) =>
      navigation.dispatch(
        StackActions.push(RateUserRoute.RateUser, { listingId, hasActiveSubscription, isPromoted }),
      ),
  };
}
