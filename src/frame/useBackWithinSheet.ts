import { useNavigation } from '@react-navigation/native';
import { LDNavigation } from '@/navigation/LDNavigation';
import { useAndroidBackButton } from './useAndroidBackButton';

/** The phone's back key closes the whole sheet; a screen that lies above another one in it only goes back. */
export function useBackWithinSheet(onBackPressed?: () => void) {
  const navigation = useNavigation();
  useAndroidBackButton(() => {
    onBackPressed?.();
    if (!navigation.getState()?.index) return false;
    LDNavigation.goBack();
    return true;
  });
}
