import {
  LocationPickerModalContent,
  type LocationPickerProps,
} from '@/domain/location/picker/LocationPickerModalContent';
import { useBackWithinSheet } from '@/frame/useBackWithinSheet';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';

/** Asks around which place to search. */
export function SearchLocationPickerScreen() {
  const params = useRequiredRouteParams<LocationPickerProps>('pickerType', 'screenName', 'resultCallback');
  useBackWithinSheet();
  return params && <LocationPickerModalContent {...params} isInSheet />;
}
