import type { ParamListBase } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { MyPostsTabNavigator } from '@/features/my-listings/MyPostsTabNavigator';
import { LazyScreen, type ScreenLoader } from '@/frame/LazyScreen';
import { MyEventsRoute } from '@/navigation/routes/selling';
import { ServicesRoute } from '@/navigation/routes/services';

const lazyTab = (load: ScreenLoader) => (props: StackScreenProps<ParamListBase>) => (
  <LazyScreen {...props} load={load} />
);

/** What people post besides things for sale. A feature adds its own list here. */
const otherPosts = {
  [MyEventsRoute.MyEvents]: lazyTab(() =>
    import('@/features/local-events/my-events/MyLocalEventsScreen').then(
      (module) => module.MyLocalEventsScreen,
    ),
  ),
  [ServicesRoute.MyServices]: lazyTab(() =>
    import('@/features/services/my-services/MyServicesScreen').then((module) => module.MyServicesScreen),
  ),
};

export const MyPosts = () => <MyPostsTabNavigator otherPosts={otherPosts} />;
