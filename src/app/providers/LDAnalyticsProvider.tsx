import { type PropsWithChildren, useEffect } from 'react';
import { setupAppsflyer } from '@/analytics/appsflyer';
import { LdAnalyticsApp } from '@/analytics/LdAnalyticsApp';
import { useAdTracking } from '@/analytics/useAdTracking';
import { useLogOnce } from '@/analytics/useLogOnce';
import { logError } from '@/platform/debugLog';
import { selectTheme } from '@/state/slices/theme';
import { useAppSelector } from '@/state/store';

/** Describes the phone once per start, and starts attribution once the person has answered about tracking. */
export function LDAnalyticsProvider({ children }: PropsWithChildren) {
  const [advertisingInfo, { isAdTrackingUndetermined }] = useAdTracking();
  const { mode, isSystemPreference } = useAppSelector(selectTheme);

  // The answer about ad tracking changes the advertising information.
  useEffect(() => {
    isAdTrackingUndetermined()
      .then((isUndetermined) => !isUndetermined && setupAppsflyer())
      .catch((error) => logError(error, 'Ad tracking status'));
  }, [advertisingInfo, isAdTrackingUndetermined]);

  useLogOnce(() => LdAnalyticsApp.trackDeviceInfo(mode, isSystemPreference));

  return children;
}
