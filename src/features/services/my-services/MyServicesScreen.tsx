import { useNavigation } from '@react-navigation/native';
import { useLogOnce } from '@/analytics/useLogOnce';
import { useExperiment } from '@/config/experiments/useExperiment';
import { PostManagementFilterBar } from '@/domain/selling/post-management/PostManagementFilterBar';
import { PostManagementHeader } from '@/domain/selling/post-management/PostManagementHeader';
import { useBottomTabBarStyle } from '@/frame/bottom-tab/useBottomTabBarStyle';
import { Screen } from '@/frame/Screen';
import { useAndroidBackButton } from '@/frame/useAndroidBackButton';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { withAuth } from '@/frame/withAuth';
import { useGetMyServicesQuery } from '@/graphql/generated/services';
import { ScrollAwayProvider } from '@/kit/core/screen/ScrollAwayProvider';
import { LDNavigation } from '@/navigation/LDNavigation';
import { ServicesRoute } from '@/navigation/routes/services';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useServicesAnalytics } from '../analytics/useServicesAnalytics';
import { ServicePostingActionsRow } from '../posting/entry/ServicePostingActionsRow';
import { ServicesPostOrigin } from '../posting/entry/servicePostNames';
import { MyServicesList } from './MyServicesList';

const TEST_ID = 'MyServicesScreen';
const HEADER_HEIGHT = 116;

/** Services that somebody offers, among the other things that they have posted. */
export const MyServicesScreen = withAuth(MyServices);

function MyServices() {
  const isPostingEnabled = useExperiment('gext-services-direct-post').get('isServicesPostingEnabled');
  // The list asks. While it is empty, it has a button of its own.
  const { data } = useGetMyServicesQuery({ fetchPolicy: 'cache-only' });
  const hasServices = Boolean(data?.myServices?.services?.length);
  const { totalHeight } = useBottomTabBarStyle();
  const { trackServicesMyListingsScreenImpression } = useServicesAnalytics();
  useScreenEvents(ServicesRoute.MyServices);
  useLogOnce(trackServicesMyListingsScreenImpression);
  useWayToOpener();
  return (
    <ScrollAwayProvider estimatedHeaderHeight={HEADER_HEIGHT}>
      <Screen name={ServicesRoute.MyServices} edges={['top', 'left', 'right']} testId={TEST_ID}>
        <PostManagementHeader>
          <PostManagementFilterBar filterGroups={NO_FILTERS} onApply={nothing} onReset={nothing} />
        </PostManagementHeader>
        <MyServicesList testId={`${TEST_ID}List`} />
        {isPostingEnabled && hasServices && (
          <ServicePostingActionsRow
            origin={ServicesPostOrigin.MyListings}
            cx={{ marginBottom: totalHeight }}
          />
        )}
      </Screen>
    </ScrollAwayProvider>
  );
}

/** The back key reopens the screen that led here: opening the tab has closed it. */
function useWayToOpener() {
  const navigation = useNavigation();
  const { opener } = useRouteParams<{ opener: string }>();
  useAndroidBackButton(() => {
    if (!opener) return false;
    navigation.setParams({ opener: undefined });
    LDNavigation.navigateToRoute(opener);
    return true;
  });
}

const NO_FILTERS: [] = [];
const nothing = () => undefined;
