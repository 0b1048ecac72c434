import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { logBrazeEvent } from '@/analytics/braze';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { getLdSessionId } from '@/config/analyticsSession';
import { getDeviceClass } from '@/platform/device/device';
import { getNetInfoState } from '@/platform/network/network';
import { useDeviceId } from '@/state/device';

export const FEED_VIEWED_KEY = 'feed_viewed';

/** Landed verticals: those whose page has been reported since the app started. */
export const verticalLanded: Record<string, true> = {};

/** Tells marketing, once per run of the app, that somebody has come to the home page of a vertical. */
export function useVerticalsLandingTracking(screenName: string, feedName: string) {
  const { name: screenRoute, path } = useRoute();
  const deviceId = useDeviceId();

  const report = useEffectEvent(() => {
    if (verticalLanded[feedName]) return;
    verticalLanded[feedName] = true;
    const network = getNetInfoState();
    const params = {
      screen_name: screenName,
      screen_route: screenRoute,
      feed_name: feedName,
      action_type: AnalyticsActionType.Show,
      is_deep_link: String(Boolean(path)),
      ip_address: network?.type === 'wifi' ? network.details?.ipAddress : undefined,
      device_id: deviceId,
      device_class: getDeviceClass(),
      ld_session_id: getLdSessionId(),
    };
    logBrazeEvent(FEED_VIEWED_KEY, Object.fromEntries(Object.entries(params).filter(([, value]) => value)));
  });
  useEffect(() => report(), [screenRoute, path, screenName, feedName, deviceId]);
}
