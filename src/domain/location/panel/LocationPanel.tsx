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
  /** What the place is for; else it is for a search. */
  title?: string;
  /** Of the place that is chosen now. */
  zipcode?: string;
  /** Hears of nothing while a ZIP code is edited, and of one that doesn't exist. */
  onZipCodePlace: (place?: LocationDetails) => void;
  onPositionPlace: (place: LocationDetails) => void;
  /** Somebody wants to be found. */
  onPositionRequested?: () => void;
  onPositionResult?: (result: GpsLocationResult) => void;
  /** The first parts of the names of its controls. */
  testIds: { position: string; zipCode: string };
}

/** The two ways to say where one is: the phone's position, or a ZIP code. */
export function LocationPanel({
  title,
  zipcode,
  onZipCodePlace,
  onPositionPlace,
  onPositionRequested,
  onPositionResult,
  testIds,
}: LocationPanelProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const zipCodeInput = useRef<ZipCodeInputHandle>(null);
  /** Whoever types a code meanwhile has given up on the position. */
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
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { width: '100%', alignItems: 'center', gap: spacing(2) },
  controls: { width: '100%', maxWidth: 320, gap: spacing(2) },
}));
