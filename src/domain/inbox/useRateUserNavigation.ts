import { StackActions, useNavigation } from '@react-navigation/native';
import { RateUserRoute } from '@/navigation/routes/people';

interface RateUserParams {
  /** The listing that was bought or sold. */
  listingId?: string;
  hasActiveSubscription?: boolean;
  isPromoted?: boolean;
}

export function useRateUserNavigation() {
  const navigation = useNavigation();
  return {
    /** Rating screens open above the caller, one for each rating: a sale can follow another. */
    navigateToRateUser: ({ listingId, hasActiveSubscription, isPromoted }: RateUserParams) =>
      navigation.dispatch(
        StackActions.push(RateUserRoute.RateUser, { listingId, hasActiveSubscription, isPromoted }),
      ),
  };
}
