import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { LDGeocodingProvider } from '@/domain/location/LDGeocodingProvider';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { PinOutlined } from '@/kit/core/icons/PinOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useDeviceLocation } from '@/state/device';
import { searchMessages as messages } from './search.messages';

interface CurrentLocationSectionProps {
  onClick: (place: { locationName: string; latitude: number; longitude: number }) => void;
  testId?: string;
}

/** The place where the phone was last. Nothing is asked of the phone for it. */
export function CurrentLocationSection({
  onClick,
  testId = 'CurrentLocationSection',
}: CurrentLocationSectionProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const [position] = useDeviceLocation();
  const locationName = usePlaceName(position);
  if (!position || !locationName) return null;
  const { latitude, longitude } = position;
  return (
    <Box testId={testId}>
      <Text component="h2" variant="primaryBody1" cx={styles.title}>
        {formatMessage(messages.currentLocation)}
      </Text>
      <ButtonBase
        onClick={() => onClick({ locationName, latitude, longitude })}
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
      // It has been logged, and people can still type a place.
      () => undefined,
    );
  });
  useEffect(() => lookUp(), [latitude, longitude]);
  return named.position === position ? named.name : '';
}

const useStyles = makeStyles(({ spacing, touchTarget }) => ({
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
