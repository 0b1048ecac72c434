import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { Keyboard } from 'react-native';
import { OnboardingSearchLocationPin } from '@/domain/onboarding/OnboardingSearchLocationPin';
import { Box } from '@/kit/core/Box';
import { Pin } from '@/kit/core/icons/Pin';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { LocationDetails } from '../LocationDetails';
import { GetGpsLocationButton } from './GetGpsLocationButton';
import { locationPanelMessages as messages } from './locationPanel.messages';
import { OnboardingZipCodeInput, type ZipCodeInputHandle } from './OnboardingZipCodeInput';
import { type GpsLocationResult, MissingLocationReason } from './useGpsLocation';

interface LocationPanelProps {
  /** Title that says what the place is for; without it, it's for a search. */
  title?: string;
  /** The ZIP code of the place that is chosen now. */
  zipcode?: string;
  /** Its name, where that isn't seen otherwise. */
  placeName?: string | null;
  /** Hears the place of the ZIP code; nothing while it is edited, and for one that doesn't exist. */
  onZipCodePlace: (place?: LocationDetails) => void;
  onPositionPlace: (place: LocationDetails) => void;
  /** Called when somebody wants the phone's position. */
  onPositionRequested?: () => void;
  onPositionResult?: (result: GpsLocationResult) => void;
  /** Test ids begin with these, for either control. */
  testIds: { position: string; zipCode: string };
}

/** Location panel: people say where they are by the phone's position, or by a ZIP code. */
export function LocationPanel({
  title,
  zipcode,
  placeName,
  onZipCodePlace,
  onPositionPlace,
  onPositionRequested,
  onPositionResult,
  testIds,
}: LocationPanelProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const zipCodeInput = useRef<ZipCodeInputHandle>(null);
  /** Position wanted: people who type a code meanwhile have given up on it. */
  const isPositionWanted = useRef(false);

  function takePosition(result: GpsLocationResult) {
    const { locationDetails, missingLocationReason } = result;
    onPositionResult?.(result);
    if (!isPositionWanted.current) return;
    if (locationDetails) {
      zipCodeInput.current?.setZIPCode(locationDetails.zipcode ?? '');
      onPositionPlace({ ...locationDetails, didUseGPS: true });
    } else if (missingLocationReason !== MissingLocationReason.NavigatedToSettings) {
      const autoFocus = missingLocationReason === MissingLocationReason.PermissionBlocked;
      zipCodeInput.current?.showZIPCodeInput({ autoFocus });
    }
  }

  return (
    <Box cx={styles.root}>
      <OnboardingSearchLocationPin />
      <Text component="h1" variant="h3" align="center">
        {title ?? formatMessage(messages.title)}
      </Text>
      <Box cx={styles.controls}>
        <GetGpsLocationButton
          size="medium"
          variant="secondary"
          startIcon={Pin}
          onClick={() => {
            isPositionWanted.current = true;
            Keyboard.dismiss();
            onPositionRequested?.();
          }}
          onGPSLocationFlowCompleted={takePosition}
          testId={testIds.position}
        />
        <Text color="secondary" align="center">
          {formatMessage(messages.or)}
        </Text>
        <OnboardingZipCodeInput
          ref={zipCodeInput}
          defaultZipcode={zipcode}
          onZIPCodeFlowComplete={(place) => {
            isPositionWanted.current = false;
            onZipCodePlace(place);
          }}
          testId={testIds.zipCode}
        />
        {placeName && <Text align="center">{placeName}</Text>}
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { width: '100%', alignItems: 'center', gap: spacing(2) },
  controls: { width: '100%', maxWidth: 320, gap: spacing(2) },
}));
