import { useNRTAnalytics } from '@/analytics/live-events/useNRTAnalytics';
import { OnboardingRoute } from '@/navigation/routes/onboarding';

/** Ways in which a search location was entered. */
export const LocationSource = { ZIPCode: 'zipcode', GPS: 'gps' } as const;
export type LocationSource = (typeof LocationSource)[keyof typeof LocationSource];

const eventTypes: Record<LocationSource, string> = {
  zipcode: 'com.lindora.client.OnboardingZipCodeEnteredEvent',
  gps: 'com.lindora.client.OnboardingGpsLocationEnteredEvent',
};

export function useOnboardingNrtAnalytics() {
  const { logEvent } = useNRTAnalytics();
  return {
    /** Without a source the place was known before. */
    trackLocationEnteredNRTEvent(source: LocationSource | undefined) {
      if (!source) return;
      const ui = { screen_name: OnboardingRoute.OnboardingSearchLocation };
      logEvent({ type: eventTypes[source], version: '0.1', ui });
    },
  };
}
