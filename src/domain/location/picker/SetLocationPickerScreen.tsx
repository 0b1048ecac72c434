import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { LocationPickerModalContent, type LocationPickerProps } from './LocationPickerModalContent';

export function SetLocationPickerScreen() {
  const params = useRequiredRouteParams<LocationPickerProps>('pickerType', 'screenName', 'resultCallback');
  return params && <LocationPickerModalContent {...params} />;
}
