import { LandingPageElementName } from '@/analytics/homeNames';
import { LDSearchEventType } from '@/analytics/search/searchNames';
import { AnalyticsElementType, buildClickEventParams } from '@/analytics/uiEvent';
import { useFirebase } from '@/analytics/useFirebase';
import { useScreen } from '@/kit/core/screen/ScreenContext';

/** What people press on the landing page. */
export function useLandingPageAnalytics() {
  const { name } = useScreen();
  const { logEvent } = useFirebase();
  const trackClick = (elementName: string, elementType: AnalyticsElementType, params?: object) =>
    logEvent(LDSearchEventType.Browse, {
      ...buildClickEventParams(name, elementName, elementType),
      ...params,
    });

  return {
    trackSearchBarClick: () => trackClick(LandingPageElementName.SearchBar, AnalyticsElementType.TextField),
    trackLocationPinClick: () => trackClick(LandingPageElementName.LocationPin, AnalyticsElementType.Button),
    trackFilterIconClick: () => trackClick(LandingPageElementName.FilterIcon, AnalyticsElementType.Button),
    /** Logs a press on a vertical, with its route name. */
    trackVerticalCTAClick: (subElementName: string) =>
      trackClick(LandingPageElementName.VerticalCTA, AnalyticsElementType.Button, {
        sub_element_name: subElementName,
      }),
  };
}
