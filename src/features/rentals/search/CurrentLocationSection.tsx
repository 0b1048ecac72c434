import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { LDGeocodingProvider } from '@/domain/location/LDGeocodingProvider';
import { GetGpsLocationButton } from '@/domain/location/panel/GetGpsLocationButton';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Pin } from '@/kit/core/icons/Pin';
import { PinOutlined } from '@/kit/core/icons/PinOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useDeviceLocation } from '@/state/device';
import { toPlace } from '../feed/rentalsFeed';
import { searchMessages as messages } from './search.messages';

interface CurrentLocationSectionProps {
  onClick: (place: NonNullable<ReturnType<typeof toPlace>>) => void;
  testId?: string;
}

/** The place where the phone was last, or a button that finds it. Unpressed, it asks nothing of the phone. */
export function CurrentLocationSection({
  onClick,
  testId = 'CurrentLocationSection',
}: CurrentLocationSectionProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const [position] = useDeviceLocation();
  const locationName = usePlaceName(position);
  const [isLocating, setIsLocating] = useState(false);
  // The position is known before the place, for which the button waits.
  if (!position || isLocating) {
    return (
      <GetGpsLocationButton
        variant="secondary"
        startIcon={Pin}
        onClick={() => setIsLocating(true)}
        onGPSLocationFlowCompleted={({ locationDetails }) => {
          setIsLocating(false);
          const place = toPlace(locationDetails);
          if (place) onClick(place);
        }}
        cx={styles.button}
        testId={`${testId}.GPSButton`}
      />
    );
  }
  if (!locationName) return null;
  const { latitude, longitude } = position;
  return (
    <Box testId={testId}>
      <Text component="h2" variant="primaryBody1" cx={styles.title}>
        {formatMessage(messages.currentLocation)}
      </Text>
      <ButtonBase
        onClick={() => onClick({ locationName, latitude: String(latitude), longitude: String(longitude) })}
        cx={styles.row}
        testId={`${testId}CurrentLocation`}
      >
        <PinOutlined />
        <Text noWrap cx={styles.name}>
          {locationName}
        </Text>
      </ButtonBase>
    </Box>
  );
}

/** Empty until the place is found, and where nobody knows its name. */
function usePlaceName(position: { latitude: number; longitude: number } | undefined) {
  const [named, setNamed] = useState({ position, name: '' });
  const { latitude, longitude } = position ?? {};
  const lookUp = useEffectEvent(() => {
    if (!latitude || !longitude) return;
    LDGeocodingProvider.reverseGeocodeLocation(
      latitude,
      longitude,
      ({ locationName = '' }) => setNamed({ position, name: locationName }),
      // Failures have been logged, and people can still type a place.
      () => undefined,
    );
  });
  useEffect(() => lookUp(), [latitude, longitude]);
  return named.position === position ? named.name : '';
}

const useStyles = makeStyles(({ spacing, touchTarget }) => ({
  button: { padding: spacing(2) },
  title: { padding: spacing(2, 2, 0) },
  row: {
    minHeight: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(2),
  },
  name: { flex: 1 },
}));
