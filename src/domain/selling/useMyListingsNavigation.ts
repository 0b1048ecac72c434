import { CoreRoute } from '@/navigation/routes/core';
import { MyListingsRoute, MyPostsRoute } from '@/navigation/routes/selling';
import { useStackNavigation } from '@/navigation/useStackNavigation';

interface MyListingsParams {
  query?: string;
  status?: string;
  post_date?: string;
}

/** The way to the seller's own listings; without parameters they keep their filters. */
export function useMyListingsNavigation() {
  const navigation = useStackNavigation();
  return {
    navigateToMyListings: (params?: MyListingsParams) =>
      navigation.navigate(CoreRoute.RootBottomTab, {
        screen: MyPostsRoute.MyPostsTabNavigator,
        params: { screen: MyListingsRoute.MyListings, params },
      }),
  };
}
