import { useState } from 'react';
import { useIntl } from 'react-intl';
import { usePerformanceView } from '@/analytics/performance/PerformanceView';
import { hasCoordinates, type LocationDetails } from '@/domain/location/LocationDetails';
import { LocationPanel } from '@/domain/location/panel/LocationPanel';
import { Screen } from '@/frame/Screen';
import { Button } from '@/kit/core/Button';
import { useChangeAnnouncement } from '@/kit/core/hooks/useChangeAnnouncement';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { OnboardingRoute } from '@/navigation/routes/onboarding';
import { useSearchLocation } from '@/state/useSearchLocation';
import { onboardingMessages as messages } from './onboarding.messages';
import { useOnboardingAnalytics } from './useOnboardingAnalytics';
import { useOnboardingNavigation } from './useOnboardingNavigation';
import { LocationSource, useOnboardingNrtAnalytics } from './useOnboardingNrtAnalytics';
import { useOnboardingStep } from './useOnboardingStep';
import { usePlanOnboarding } from './usePlanOnboarding';

const ROUTE = OnboardingRoute.OnboardingSearchLocation;
const TEST_ID = 'OnboardingSearchLocationScreen';

/** The first thing that the app asks: around which place people search. */
export function OnboardingSearchLocationScreen() {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const analytics = useOnboardingAnalytics();
  const { trackLocationEnteredNRTEvent } = useOnboardingNrtAnalytics();
  const { completeStep } = useOnboardingNavigation();
  const [searchLocation, setSearchLocation] = useSearchLocation();
  const [place, setPlace] = useState<LocationDetails | undefined>(searchLocation);
  const [source, setSource] = useState<LocationSource>();
  usePerformanceView({ interactive: true });
  useOnboardingStep(ROUTE);
  usePlanOnboarding();
  useChangeAnnouncement(place?.locationName ?? '');
  const chosen = place && hasCoordinates(place) ? place : undefined;

  function goOn() {
    if (!chosen) return;
    analytics.trackLocationNextClick();
    trackLocationEnteredNRTEvent(source);
    setSearchLocation(chosen);
    completeStep('searchLocation');
  }

  return (
    <Screen name={ROUTE}>
      <ScreenContent
        gutter
        scrollable
        ScrollViewProps={{ bounces: false, contentContainerStyle: styles.content }}
      >
        <LocationPanel
          onPositionRequested={() => {
            setPlace(undefined);
            analytics.trackGetMyLocationClick();
          }}
          onPositionResult={analytics.trackLocationPermissionResult}
          onPositionPlace={(found) => {
            setSource(LocationSource.GPS);
            setPlace(found);
          }}
          onZipCodePlace={(found) => {
            if (found) analytics.trackZIPCodeEntered();
            setSource(LocationSource.ZIPCode);
            setPlace(found);
          }}
          testIds={{ position: `${TEST_ID}.GPSButton`, zipCode: `${TEST_ID}.ZIPCode` }}
        />
        <Text align="center">{place?.locationName || ' '}</Text>
      </ScreenContent>
      <ScreenFooter gutter>
        <Button
          variant="primary"
          size="large"
          fullWidth
          disabled={!chosen}
          onClick={goOn}
          testId={`${TEST_ID}.NextButton`}
        >
          {formatMessage(messages.next)}
        </Button>
      </ScreenFooter>
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { flexGrow: 1, justifyContent: 'center', gap: spacing(2), paddingVertical: spacing(2) },
}));
