import { useEffect, useEffectEvent, useState } from 'react';
import { PerformanceView } from '@/analytics/performance/PerformanceView';
import { FeedContentContainer } from '@/domain/feed/FeedContentContainer';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { FeedHeader } from '@/domain/feed/header/FeedHeader';
import { useToggleBottomTabBar } from '@/frame/bottom-tab/useToggleBottomTabBar';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { withProvider } from '@/frame/withProvider';
import { ScrollAwayContainer } from '@/kit/core/screen/ScrollAwayContainer';
import { ScrollAwayElement } from '@/kit/core/screen/ScrollAwayElement';
import { ScrollAwayProvider } from '@/kit/core/screen/ScrollAwayProvider';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { RentalsRoute } from '@/navigation/routes/rentals';
import { useRouteParams } from '@/navigation/useRouteParams';
import { setRentalsSearchLocation } from '@/state/slices/rentals';
import { useAppDispatch } from '@/state/store';
import type { Rental } from '../Rental';
import { RentalsScreenNames } from '../rentalsNames';
import { RentalsFeedFilterBar } from './RentalsFeedFilterBar';
import { RentalsListOrMap } from './RentalsListOrMap';
import { RentalsSearchFeedProvider } from './RentalsSearchFeedProvider';

const HEADER_HEIGHT = 120;
const STICKY_HEIGHT = 56;

const Providers = withProvider(RentalsSearchFeedProvider, ({ children }) => (
  <ScrollAwayProvider estimatedHeaderHeight={HEADER_HEIGHT} estimatedStickyHeight={STICKY_HEIGHT}>
    {children}
  </ScrollAwayProvider>
));

/** Results of a search for rentals, in a list or on a map. */
export const RentalsSearchFeedScreen = withProvider(function RentalsSearchFeed() {
  const { q } = useRouteParams<{ q: string }>();
  const { feedTiles } = useProvideFeed();
  const [selected, setSelected] = useState<{ q?: string; rental?: Rental }>({});
  useScreenEvents(RentalsRoute.RentalsSearchFeed);
  useToggleBottomTabBar();
  useRememberedPlace();

  return (
    <PerformanceView interactive={feedTiles.length > 0}>
      <Screen name={RentalsRoute.RentalsSearchFeed} edges={['top', 'left', 'right']}>
        <FeedContentContainer>
          <RentalSearchFeedHeader />
          <RentalsListOrMap
            // The home chosen on the map belongs to the search in which it was found.
            selectedRental={selected.q === q ? selected.rental : undefined}
            onSelect={(rental) => setSelected({ q, rental })}
            querySource={RentalsScreenNames.Search}
          />
        </FeedContentContainer>
      </Screen>
    </PerformanceView>
  );
}, Providers);

/** Has the home page of rentals begin where somebody has found some. */
function useRememberedPlace() {
  const dispatch = useAppDispatch();
  const { feedTiles, loading, searchParams } = useProvideFeed();
  const { latitude, longitude, locationName } = searchParams;
  // While the next search loads, the tiles of the last one still stand.
  const hasFound = !loading && feedTiles.length > 0;
  const remember = useEffectEvent(() => {
    if (latitude && longitude && locationName)
      dispatch(setRentalsSearchLocation({ latitude, longitude, locationName }));
  });
  useEffect(() => {
    if (hasFound) remember();
  }, [hasFound, latitude, longitude, locationName]);
}

function RentalSearchFeedHeader({ testId = 'RentalSearchFeedHeader' }: { testId?: string }) {
  const styles = useStyles();
  const { searchParams } = useProvideFeed();
  return (
    <ScrollAwayContainer testId={testId}>
      <ScrollAwayElement>
        <FeedHeader
          placeholder={searchParams.locationName}
          searchSuggestionTabRouteName={RentalsRoute.Rentals}
          testId={`${testId}.FeedHeader`}
        />
      </ScrollAwayElement>
      <ScrollAwayElement sticky cx={styles.filters}>
        <RentalsFeedFilterBar />
      </ScrollAwayElement>
    </ScrollAwayContainer>
  );
}

const useStyles = makeStyles(({ palette }) => ({
  filters: { backgroundColor: palette.background.default },
}));
