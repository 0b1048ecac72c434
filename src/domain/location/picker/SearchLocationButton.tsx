import { useIntl } from 'react-intl';
import type { Cx } from '@/kit/core/theme/cx';
import { LocationButton } from '@/kit/features/place/LocationButton';
import type { LocationPickerType } from './LocationPickerType';
import { setLocationMessage } from './searchLocationButton.messages';
import { useSearchLocationPicker } from './useSearchLocationPicker';

interface SearchLocationButtonProps {
  pickerType?: LocationPickerType;
  cx?: Cx;
  testId?: string;
}

/** Search location in a button: tells around which place a vertical looks, and lets people choose another. */
export function SearchLocationButton({ pickerType, cx, testId }: SearchLocationButtonProps) {
  const { formatMessage } = useIntl();
  const { searchLocation, showLocationPicker } = useSearchLocationPicker({ pickerType });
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
