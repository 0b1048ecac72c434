import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { ScrollView, StyleSheet } from 'react-native';
import { OnboardingSearchLocationPin } from '@/domain/onboarding/OnboardingSearchLocationPin';
import { useBottomTabBarStyle } from '@/frame/bottom-tab/useBottomTabBarStyle';
import { Box } from '@/kit/core/Box';
import { Pin } from '@/kit/core/icons/Pin';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useSearchLocation } from '@/state/useSearchLocation';
import { hasCoordinates, type LocationDetails } from '../LocationDetails';
import { GetGpsLocationButton } from './GetGpsLocationButton';
import { locationPanelMessages as messages } from './locationPanel.messages';
import { OnboardingZipCodeInput, type ZipCodeInputHandle } from './OnboardingZipCodeInput';
import { type GpsLocationResult, MissingLocationReason } from './useGpsLocation';

interface LocationPickerProps {
  cx?: Cx;
  testId?: string;
}

/** Stands in a tab that shows what is near, until a place is known. */
export function LocationPicker({ cx, testId = 'LocationPicker' }: LocationPickerProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { totalHeight } = useBottomTabBarStyle();
  const [, setSearchLocation] = useSearchLocation();
  const zipCodeInput = useRef<ZipCodeInputHandle>(null);
  /** Whoever types a code meanwhile has given up on the position. */
  const isPositionWanted = useRef(false);

  const choose = (place: LocationDetails) => {
    if (hasCoordinates(place)) setSearchLocation(place);
  };

  function takePosition({ locationDetails, missingLocationReason }: GpsLocationResult) {
    if (!isPositionWanted.current) return;
    if (locationDetails) {
      zipCodeInput.current?.setZIPCode(locationDetails.zipcode ?? '');
      choose({ ...locationDetails, didUseGPS: true });
    } else if (missingLocationReason !== MissingLocationReason.NavigatedToSettings) {
      const autoFocus = missingLocationReason === MissingLocationReason.PermissionBlocked;
      zipCodeInput.current?.showZIPCodeInput({ autoFocus });
    }
  }

  return (
    <ScrollView
      bounces={false}
      keyboardShouldPersistTaps="handled"
      style={StyleSheet.flatten(cx)}
      contentContainerStyle={[styles.content, { paddingBottom: totalHeight + 16 }]}
      testID={testId}
    >
      <OnboardingSearchLocationPin />
      <Text component="h1" variant="h3" align="center">
        {formatMessage(messages.title)}
      </Text>
      <Box cx={styles.controls}>
        <GetGpsLocationButton
          size="medium"
          variant="secondary"
          startIcon={Pin}
          onClick={() => {
            isPositionWanted.current = true;
          }}
          onGPSLocationFlowCompleted={takePosition}
          testId={`${testId}.GPSButton`}
        />
        <Text color="secondary" align="center">
          {formatMessage(messages.or)}
        </Text>
        <OnboardingZipCodeInput
          ref={zipCodeInput}
          onZIPCodeFlowComplete={(place) => {
            isPositionWanted.current = false;
            if (place) choose(place);
          }}
          testId={`${testId}.ZipCodeInput`}
        />
      </Box>
    </ScrollView>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { alignItems: 'center', gap: spacing(2), padding: spacing(4, 2) },
  controls: { width: '100%', maxWidth: 320, gap: spacing(2) },
}));
