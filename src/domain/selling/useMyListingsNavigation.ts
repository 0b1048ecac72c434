import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { CoreRoute } from '@/navigation/routes/core';
import { MyListingsRoute, MyPostsRoute } from '@/navigation/routes/selling';

interface MyListingsParams {
  query?: string;
  status?: string;
  post_date?: string;
}

/** The way to the seller's own listings; without parameters they keep their filters. */
export function useMyListingsNavigation() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return {
    navigateToMyListings: (params?: MyListingsParams) =>
      navigation.navigate(CoreRoute.RootBottomTab, {
        screen: MyPostsRoute.MyPostsTabNavigator,
        params: { screen: MyListingsRoute.MyListings, params },
      }),
  };
}
