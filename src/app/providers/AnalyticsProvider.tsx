import { type PropsWithChildren, useEffect } from 'react';
import { LdAnalyticsApp } from '@/analytics/LdAnalyticsApp';
import { useAuthUserContext } from '@/domain/session/AuthUserProvider';
import { appState } from '@/platform/device/appState';
import { firebaseAnalytics } from '@/platform/services/firebaseAnalytics';
import { marketing } from '@/platform/services/marketing';
import { useDeviceId } from '@/state/device';
import { useAuthUserId } from '@/state/session/session';

const ignore = () => undefined;

/** Tells the analytics services who uses the app, and what becomes of it. */
export function AnalyticsProvider({ children }: PropsWithChildren) {
  const userId = useAuthUserId();
  const deviceId = useDeviceId();
  const { loading } = useAuthUserContext();

  useEffect(() => {
    firebaseAnalytics.setUserId(userId ?? null).catch(ignore);
    firebaseAnalytics.setUserProperty('device_id', deviceId).catch(ignore);
    if (!loading) marketing.changeUser(userId ?? deviceId);
  }, [userId, deviceId, loading]);

  useEffect(
    () =>
      appState.onMemoryWarning((state) => {
        LdAnalyticsApp.trackLowMemoryWarning(state);
        LdAnalyticsApp.trackDeviceInfo();
      }),
    [],
  );

  useEffect(
    () =>
      appState.onChange((state) => {
        LdAnalyticsApp.trackAppStateChange(state);
        if (state === 'active') LdAnalyticsApp.trackAppStateActive();
      }),
    [],
  );

  return children;
}
