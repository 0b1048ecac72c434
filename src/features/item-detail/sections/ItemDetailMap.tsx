import { useIntl } from 'react-intl';
import type { ListingDetailFragment } from '@/graphql/generated/listing-detail';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { PlaceMap } from '@/kit/features/place/PlaceMap';
import { useTemporaryNavigation } from '@/navigation/useTemporaryNavigation';
import { itemDetailMessages as messages } from '../itemDetail.messages';
import { useItemDetailAnalytics } from '../useItemDetailAnalytics';

/** Radius of the marked area in metres: the neighbourhood, not the house. */
const AREA = 350;

/** Map of about where the item is. */
export function ItemDetailMap({
  listing: { locationDetails },
}: {
  listing: Pick<ListingDetailFragment, 'locationDetails'>;
}) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { navigateToMap } = useTemporaryNavigation();
  const { logMapClick } = useItemDetailAnalytics();
  const open = () => {
    logMapClick();
    navigateToMap({ itemLocation: { ...locationDetails } });
  };
  const location = { lat: Number(locationDetails?.latitude), lng: Number(locationDetails?.longitude) };
  return (
    <Box cx={styles.root}>
      <Text variant="h6" component="h2">
        {locationDetails?.locationName}
      </Text>
      <ButtonBase aria-label={formatMessage(messages.openMap)} onClick={open}>
        <Box cx={styles.map}>
          <PlaceMap location={location} CircleProps={{ radius: AREA }} />
        </Box>
      </ButtonBase>
      <Text variant="tertiaryBody2" color="secondary">
        {formatMessage(messages.approximatePlace)}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing, shape }) => ({
  root: { gap: spacing(1) },
  map: { height: 188, borderRadius: shape.borderRadius, overflow: 'hidden', pointerEvents: 'none' },
}));
