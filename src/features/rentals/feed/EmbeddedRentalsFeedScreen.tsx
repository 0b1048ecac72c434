import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { PerformanceView } from '@/analytics/performance/PerformanceView';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { useHomeTabFeedGrid } from '@/domain/feed/useHomeTabFeedGrid';
import { useVerticalsLandingTracking } from '@/domain/search/verticals/useVerticalsLandingTracking';
import { BrazeVerticalName } from '@/domain/search/verticals/verticals';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { withProvider } from '@/frame/withProvider';
import { ScrollAwayContainer } from '@/kit/core/screen/ScrollAwayContainer';
import { ScrollAwayElement } from '@/kit/core/screen/ScrollAwayElement';
import { useScrollAwayContext } from '@/kit/core/screen/ScrollAwayProvider';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { RentalsRoute } from '@/navigation/routes/rentals';
import { MapFeedViewType, selectRentalsSearchLocation } from '@/state/slices/rentals';
import { useAppSelector } from '@/state/store';
import { RentalsMap } from '../map/RentalsMap';
import type { Rental } from '../Rental';
import { RentalsScreenNames } from '../rentalsNames';
import { MapFeedViewToggleButton } from './MapFeedViewToggleButton';
import { RentalFeed } from './RentalFeed';
import { RentalsFeedFilterBar } from './RentalsFeedFilterBar';
import { RentalsFeedProvider } from './RentalsFeedProvider';
import { RentalsPlaceQuestion } from './RentalsPlaceQuestion';
import { hasPlace } from './rentalsFeed';
import { rentalsFeedMessages as messages } from './rentalsFeed.messages';
import { useRentalsFeedView } from './useRentalsFeedView';

/** The home page of rentals: those near by, in a list or on a map. */
export const EmbeddedRentalsFeedScreen = withProvider(function EmbeddedRentalsFeed() {
  const { feedTiles, searchParams, updateSearchParams } = useProvideFeed();
  const { expandHeader } = useScrollAwayContext();
  const gridRef = useHomeTabFeedGrid();
  const { feedViewSelected, toggleFeedView } = useRentalsFeedView();
  const [selectedRental, setSelectedRental] = useState<Rental>();
  useScreenEvents(RentalsRoute.Rentals);
  useVerticalsLandingTracking(RentalsRoute.Rentals, BrazeVerticalName.Rentals);

  function toggleView() {
    setSelectedRental(undefined);
    // A map can't be scrolled to bring it back.
    expandHeader();
    updateSearchParams({ view_click_origin: toggleFeedView() });
  }

  return (
    <PerformanceView interactive={feedTiles.length > 0}>
      <Screen name={RentalsRoute.Rentals} edges={['left', 'right']}>
        {hasPlace(searchParams) ? (
          <>
            <RentalsSubheader />
            {feedViewSelected === MapFeedViewType.LIST ? (
              <RentalFeed gridRef={gridRef} />
            ) : (
              <RentalsMap
                selectedRental={selectedRental}
                onSelect={setSelectedRental}
                querySource={RentalsScreenNames.Browse}
              />
            )}
            <MapFeedViewToggleButton
              feedView={feedViewSelected}
              onClick={toggleView}
              testId="RentalFloatingActionButton"
            />
          </>
        ) : (
          <RentalsPlaceQuestion />
        )}
      </Screen>
    </PerformanceView>
  );
}, RentalsFeedProvider);

function RentalsSubheader() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const isFocused = useIsFocused();
  const lastSearch = useAppSelector(selectRentalsSearchLocation);
  return (
    <ScrollAwayContainer variant="subheader" visible={isFocused}>
      <ScrollAwayElement sticky visible={isFocused} cx={styles.root}>
        <RentalsFeedFilterBar excludeDistance />
        {lastSearch?.locationName ? (
          <Text
            variant="tertiaryBody2"
            color="secondary"
            cx={styles.disclaimer}
            testId="RentalsResultsDisclaimer"
          >
            {formatMessage(messages.resultsDisclaimer)}
          </Text>
        ) : null}
      </ScrollAwayElement>
    </ScrollAwayContainer>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { backgroundColor: palette.background.default },
  disclaimer: { padding: spacing(0, 2, 1) },
}));
