import { useNavigation } from '@react-navigation/native';
import { LDNavigation } from '@/navigation/LDNavigation';

/** Closes all photo screens at once, as the camera may have been opened from the library or the other way round. */
export function useReturnToStep() {
  const navigation = useNavigation();
  return () =>
    LDNavigation.performWhenAvailable(() => {
      if (navigation.isFocused()) LDNavigation.popToTop();
    });
}
