import { useLocalEventsPostFlowGate } from '@/domain/local-events/useLocalEventGates';
import { PostManagementFilterBar } from '@/domain/selling/post-management/PostManagementFilterBar';
import { PostManagementHeader } from '@/domain/selling/post-management/PostManagementHeader';
import { useBottomTabBarStyle } from '@/frame/bottom-tab/useBottomTabBarStyle';
import { useToggleBottomTabBar } from '@/frame/bottom-tab/useToggleBottomTabBar';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { withAuth } from '@/frame/withAuth';
import { ScrollAwayProvider } from '@/kit/core/screen/ScrollAwayProvider';
import { MyEventsRoute } from '@/navigation/routes/selling';
import { EventPostFlowFab } from '../feed/EventPostFlowFab';
import { MyLocalEventsList } from './MyLocalEventsList';
import { useGetMyLocalEventData } from './useGetMyLocalEventData';

const HEADER_HEIGHT = 126;

/** The events that somebody has posted, among the other things that they have. */
export const MyLocalEventsScreen = withAuth(() => (
  <ScrollAwayProvider estimatedHeaderHeight={HEADER_HEIGHT}>
    <MyLocalEvents />
  </ScrollAwayProvider>
));

function MyLocalEvents() {
  const data = useGetMyLocalEventData();
  const { totalHeight } = useBottomTabBarStyle();
  const { isLocalEventPostFlowEnabled } = useLocalEventsPostFlowGate();
  useScreenEvents(MyEventsRoute.MyEvents);
  useToggleBottomTabBar();
  return (
    <Screen name={MyEventsRoute.MyEvents} edges={['top', 'left', 'right']} testId="MyLocalEventsScreen">
      <PostManagementHeader>
        <PostManagementFilterBar
          filterGroups={data.eventFilters}
          loading={data.loading}
          onApply={data.onApply}
          onReset={data.onReset}
        />
      </PostManagementHeader>
      <MyLocalEventsList {...data} />
      {isLocalEventPostFlowEnabled && (
        <EventPostFlowFab
          variant="postShort"
          origin={MyEventsRoute.MyEvents}
          cx={{ marginBottom: totalHeight }}
        />
      )}
    </Screen>
  );
}
