import { useProvideFeed } from '@/domain/feed/FeedContext';
import type { FeedGridCellProps } from '@/domain/feed/FeedGrid';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Image } from '@/kit/core/Image';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { useRentalsNavigation } from '@/navigation/useRentalsNavigation';
import type { Rental } from '../Rental';
import { RentalsViewOrigin } from '../rentalsNames';
import { useRentalsAnalytics } from '../useRentalsAnalytics';
import { useRentalUnitInfo } from '../useRentalUnitInfo';
import { useRentText } from '../useRentText';
import { useAppliedFilters } from './useAppliedFilters';

export const IMAGE_HEIGHT = 215;

const FACTS = ['bedrooms', 'bathrooms', 'squareFeet', 'moreUnits'] as const;

export const RentalFeedCell = ({ tile, feedIndex, onClick }: FeedGridCellProps) =>
  'rental' in tile && tile.rental ? (
    <RentalFeedTile rental={tile.rental} index={feedIndex} onClick={onClick} />
  ) : null;

interface RentalFeedTileProps {
  rental: Rental;
  /** Position of the tile in the feed. */
  index: number;
  onClick: () => void;
  testId?: string;
}

/** A home in the list of the feed. */
function RentalFeedTile({ rental, index, onClick, testId = 'RentalFeedTile' }: RentalFeedTileProps) {
  const styles = useStyles();
  const { screenName } = useScreen();
  const { searchSessionId, query } = useProvideFeed();
  const filtersApplied = useAppliedFilters();
  const { navigateToRentalDetail } = useRentalsNavigation();
  const { trackRentalTileClick } = useRentalsAnalytics();
  const rent = useRentText(rental);
  const info = useRentalUnitInfo({ keys: FACTS, rental });
  const { id: propertyId, name, address } = rental.property ?? {};

  function open() {
    onClick();
    navigateToRentalDetail({
      id: rental.id,
      propertyId,
      rental,
      analyticsData: {
        searchSessionId,
        querySource: query ? 'rental_search' : 'rental_browse',
        viewOrigin: RentalsViewOrigin.List,
      },
    });
    trackRentalTileClick({ rental, position: index, searchSessionId, filtersApplied, screenName });
  }

  return (
    <ButtonBase onClick={open} cx={styles.root} testId={testId}>
      <Image src={rental.image?.thumbnail} cx={styles.image} testId={`${testId}Image`} />
      <Box cx={styles.texts}>
        {rent && <Text variant="primaryBody1">{rent}</Text>}
        {info && <Text variant="secondaryBody2">{info}</Text>}
        {name && <Text variant="secondaryBody2">{name}</Text>}
        {address && (
          <Text variant="secondaryBody2" color="secondary" noWrap>
            {`${address.street ?? ''}, ${address.city ?? ''}, ${address.state ?? ''} ${address.zipCode ?? ''}`}
          </Text>
        )}
      </Box>
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(1), paddingBottom: spacing(2) },
  image: { width: '100%', height: IMAGE_HEIGHT },
  texts: { paddingHorizontal: spacing(2) },
}));
