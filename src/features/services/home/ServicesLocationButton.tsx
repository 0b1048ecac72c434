import { useIntl } from 'react-intl';
import { useSearchLocationPicker } from '@/domain/location/picker/useSearchLocationPicker';
import { LocationButton } from '@/kit/core/place/LocationButton';
import type { Cx } from '@/kit/core/theme/cx';
import { setLocationMessage } from './servicesLocation.messages';

/** Tells around which place services are looked for, and lets people choose another. */
export function ServicesLocationButton({ cx, testId }: { cx?: Cx; testId?: string }) {
  const { formatMessage } = useIntl();
  const { searchLocation, showLocationPicker } = useSearchLocationPicker();
  const { city, state } = searchLocation ?? {};
  return (
    <LocationButton
      location={city && state ? `${city}, ${state}` : formatMessage(setLocationMessage)}
      onClick={showLocationPicker}
      cx={cx}
      testId={testId}
    />
  );
}
