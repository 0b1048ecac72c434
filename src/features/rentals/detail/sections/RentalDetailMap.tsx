import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Divider } from '@/kit/core/Divider';
import { Pin } from '@/kit/core/icons/Pin';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { PlaceMap } from '@/kit/features/place/PlaceMap';
import { useRentalsNavigation } from '@/navigation/useRentalsNavigation';
import { useRentalDetailData } from '../RentalDetailContext';
import { sectionMessages as messages } from './sections.messages';

/** Small map with the building. A press opens the large one. */
export function RentalDetailMap() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { navigateToRentalDetailMap } = useRentalsNavigation();
  const place = useRentalDetailData().rental?.property?.location;
  if (!place?.latitude || !place.longitude) return null;
  const location = { lat: Number(place.latitude), lng: Number(place.longitude) };
  const coordinate = { latitude: location.lat, longitude: location.lng };
  return (
    <>
      <Divider />
      <ButtonBase
        aria-label={formatMessage(messages.openMap)}
        onClick={() => navigateToRentalDetailMap({ location })}
        testId="RentalDetailMap"
      >
        <Box cx={styles.map}>
          <PlaceMap
            location={location}
            marker={{ coordinate, icon: <Pin color="primary" fontSize="large" /> }}
          />
        </Box>
      </ButtonBase>
      <Divider />
    </>
  );
}

const useStyles = makeStyles(({ shape }) => ({
  map: { height: 188, borderRadius: shape.borderRadius, overflow: 'hidden', pointerEvents: 'none' },
}));
