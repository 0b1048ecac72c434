import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Image } from '@/kit/core/Image';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { useRentalsNavigation } from '@/navigation/useRentalsNavigation';
import { useAppliedFilters } from '../feed/useAppliedFilters';
import type { Rental } from '../Rental';
import { RentalsViewOrigin } from '../rentalsNames';
import { useRentalsAnalytics } from '../useRentalsAnalytics';
import { UNIT_FACTS, useRentalUnitInfo } from '../useRentalUnitInfo';
import { useRentText } from '../useRentText';
import { mapMessages as messages } from './map.messages';

interface RentalMapTileProps {
  rental: Rental;
  querySource: string;
  testId?: string;
}

/** The home that was chosen on the map. */
export function RentalMapTile({ rental, querySource, testId = 'RentalMapTile' }: RentalMapTileProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { screenName } = useScreen();
  const { searchSessionId } = useProvideFeed();
  const filtersApplied = useAppliedFilters();
  const { navigateToRentalDetail } = useRentalsNavigation();
  const { trackRentalTileClick, trackRentalTileImpression } = useRentalsAnalytics();
  const rent = useRentText(rental);
  const info = useRentalUnitInfo({ keys: UNIT_FACTS, rental });
  const viewOrigin = RentalsViewOrigin.Map;
  const event = { rental, searchSessionId, filtersApplied, viewOrigin };

  const trackImpression = useEffectEvent(() => trackRentalTileImpression(event));
  useEffect(() => trackImpression(), [rental.id]);

  function open() {
    trackRentalTileClick({ ...event, screenName });
    navigateToRentalDetail({
      id: rental.id,
      propertyId: rental.property?.id,
      rental,
      analyticsData: { querySource, viewOrigin },
    });
  }

  return (
    <ButtonBase onClick={open} cx={styles.root} testId={testId}>
      {rental.image?.thumbnail && (
        <Image src={rental.image.thumbnail} alt={formatMessage(messages.thumbnail)} cx={styles.image} />
      )}
      <Box cx={styles.texts}>
        {rent && <Text variant="primaryBody1">{rent}</Text>}
        <Text variant="secondaryBody2" noWrap>
          {info}
        </Text>
        <Text variant="secondaryBody2">{rental.property?.name}</Text>
      </Box>
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape, shadows }) => ({
  root: {
    flexDirection: 'row',
    gap: spacing(1),
    padding: spacing(1),
    borderRadius: shape.borderRadiusMedium,
    backgroundColor: palette.background.default,
    boxShadow: shadows[2],
  },
  image: { width: 96, height: 96, borderRadius: shape.borderRadius },
  texts: { flex: 1, minHeight: 64, justifyContent: 'center' },
}));
