import { ScrollView, StyleSheet } from 'react-native';
import { useBottomTabBarStyle } from '@/frame/bottom-tab/useBottomTabBarStyle';
import type { Cx } from '@/kit/core/theme/cx';
import { useSearchLocation } from '@/state/useSearchLocation';
import { hasCoordinates, type LocationDetails } from '../LocationDetails';
import { LocationPanel } from './LocationPanel';

interface LocationPickerProps {
  cx?: Cx;
  testId?: string;
}

/** Location picker in a tab that shows what is near, until a place is known. */
export function LocationPicker({ cx, testId = 'LocationPicker' }: LocationPickerProps) {
  const { totalHeight } = useBottomTabBarStyle();
  const [, setSearchLocation] = useSearchLocation();

  const choose = (place?: LocationDetails) => {
    if (place && hasCoordinates(place)) setSearchLocation(place);
  };

  return (
    <ScrollView
      bounces={false}
      keyboardShouldPersistTaps="handled"
      style={StyleSheet.flatten(cx)}
      contentContainerStyle={[styles.content, { paddingBottom: totalHeight + 16 }]}
      testID={testId}
    >
      <LocationPanel
        onZipCodePlace={choose}
        onPositionPlace={choose}
        testIds={{ position: `${testId}.GPSButton`, zipCode: `${testId}.ZipCodeInput` }}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 16, paddingTop: 32 } });
