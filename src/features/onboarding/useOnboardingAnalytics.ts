import { useRoute } from '@react-navigation/native';
import { logEvent } from '@/analytics/logEvent';
import {
  INTERESTS_SELECTED_EVENT,
  ONBOARDING_UI_EVENT,
  OnboardingAnalyticsElement,
} from '@/analytics/onboardingNames';
import { AnalyticsActionType, AnalyticsElementType, buildUIEventParams } from '@/analytics/uiEvent';
import type { GpsLocationResult } from '@/domain/location/panel/useGpsLocation';
import type { PermissionStatus } from '@/platform/permissions/permissionService';

const { Click, Submit } = AnalyticsActionType;
const { Button, Dialogue, TextField } = AnalyticsElementType;
const Element = OnboardingAnalyticsElement;

/** Analytics of what people do in the first steps, wherever these stand. */
export function useOnboardingAnalytics() {
  const { name: screenName } = useRoute();

  const log = (
    element: OnboardingAnalyticsElement,
    elementType: AnalyticsElementType,
    actionType: AnalyticsActionType,
    more?: object,
  ) =>
    logEvent(ONBOARDING_UI_EVENT, {
      ...buildUIEventParams(screenName, element, elementType, actionType),
      ...more,
    });
  const click = (element: OnboardingAnalyticsElement) => () => log(element, Button, Click);

  return {
    trackGetMyLocationClick: click(Element.GetMyLocation),
    trackZIPCodeEntered: () => log(Element.LocationZipCode, TextField, Submit),
    trackLocationPermissionResult: ({
      missingLocationReason,
      permissionResult,
    }: Pick<GpsLocationResult, 'missingLocationReason' | 'permissionResult'>) =>
      log(Element.LocationPermission, Dialogue, Submit, {
        permission_result: permissionResult,
        missing_location_reason: missingLocationReason,
      }),
    trackLocationNextClick: click(Element.LocationNext),
    trackNotificationPermissionResult: (permissionResult: PermissionStatus) =>
      log(Element.NotificationPermission, Dialogue, Submit, { permission_result: permissionResult }),
    trackNotificationNextClick: click(Element.EnablePushNotifications),
    trackSkipClick: click(Element.Skip),
    trackBuyerInterestsNextClick: click(Element.BuyerInterestsNext),
    trackSelectedInterests: (selected?: ReadonlyMap<string, { name: string | null }>) =>
      logEvent(INTERESTS_SELECTED_EVENT, {
        screen_name: screenName,
        interests: [...(selected?.values() ?? [])].map(({ name }) => name).join(),
      }),
  };
}
