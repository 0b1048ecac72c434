import { useState } from 'react';
import { useIntl } from 'react-intl';
import { PerformanceView } from '@/analytics/performance/PerformanceView';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { useHomeTabFeedGrid } from '@/domain/feed/useHomeTabFeedGrid';
import { useVerticalsLandingTracking } from '@/domain/search/verticals/useVerticalsLandingTracking';
import { BrazeVerticalName } from '@/domain/search/verticals/verticals';
import { Screen } from '@/frame/Screen';
import { useIsChosenTab } from '@/frame/useIsChosenTab';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { withProvider } from '@/frame/withProvider';
import { ScrollAwayContainer } from '@/kit/core/screen/ScrollAwayContainer';
import { ScrollAwayElement } from '@/kit/core/screen/ScrollAwayElement';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { RentalsRoute } from '@/navigation/routes/rentals';
import { selectRentalsSearchLocation } from '@/state/slices/rentals';
import { useAppSelector } from '@/state/store';
import type { Rental } from '../Rental';
import { RentalsScreenNames } from '../rentalsNames';
import { RentalsFeedFilterBar } from './RentalsFeedFilterBar';
import { RentalsFeedProvider } from './RentalsFeedProvider';
import { RentalsListOrMap } from './RentalsListOrMap';
import { hasPlace } from './rentalsFeed';
import { rentalsFeedMessages as messages } from './rentalsFeed.messages';

/** The home page of rentals: those near by, in a list or on a map. */
export const EmbeddedRentalsFeedScreen = withProvider(function EmbeddedRentalsFeed() {
  const { feedTiles, searchParams } = useProvideFeed();
  const gridRef = useHomeTabFeedGrid();
  const [selectedRental, setSelectedRental] = useState<Rental>();
  useScreenEvents(RentalsRoute.Rentals);
  useVerticalsLandingTracking(RentalsRoute.Rentals, BrazeVerticalName.Rentals);

  return (
    <PerformanceView interactive={feedTiles.length > 0}>
      <Screen name={RentalsRoute.Rentals} edges={['left', 'right']}>
        {hasPlace(searchParams) && <RentalsSubheader />}
        <RentalsListOrMap
          gridRef={gridRef}
          selectedRental={selectedRental}
          onSelect={setSelectedRental}
          onToggle={() => setSelectedRental(undefined)}
          querySource={RentalsScreenNames.Browse}
        />
      </Screen>
    </PerformanceView>
  );
}, RentalsFeedProvider);

function RentalsSubheader() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const isChosen = useIsChosenTab();
  const lastSearch = useAppSelector(selectRentalsSearchLocation);
  return (
    <ScrollAwayContainer variant="subheader" visible={isChosen}>
      <ScrollAwayElement sticky visible={isChosen} cx={styles.root}>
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
