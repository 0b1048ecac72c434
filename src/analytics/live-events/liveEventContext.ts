import { getLdSessionId } from '@/config/analyticsSession';
import { appState } from '@/platform/device/appState';
import { device, getBuildVersion, getVersion } from '@/platform/device/device';
import { OS } from '@/platform/device/os';
import { getNetInfoState } from '@/platform/network/network';
import { selectUserId } from '@/state/slices/auth';
import { selectDeviceId, selectDeviceLocation, selectDeviceUserAgent } from '@/state/slices/device';
import { store } from '@/state/store';
import { getConnectionType, getIsConnectedStatus } from '../networkState';

type Location = { latitude?: number | null; longitude?: number | null };

export const translateDomainDeviceLocation = ({ latitude, longitude }: Location = {}) =>
  latitude == null || longitude == null
    ? undefined
    : { latitude: String(latitude), longitude: String(longitude) };

let sessionId: string | undefined;

// A session of the live stream begins when the app comes to the foreground, never while it is used.
appState.onChange((state) => {
  if (state === 'active') sessionId = getLdSessionId();
});

/** The app, the phone and the person at this moment, as every live event tells them. */
export const getLiveEventContext = () => {
  const state = store.getState();
  const network = getNetInfoState();
  sessionId ??= getLdSessionId();
  return {
    app: {
      id: device.appName,
      version: getVersion(),
      build_version: getBuildVersion(),
      app_state: appState.current(),
    },
    device: {
      os: OS,
      os_version: device.systemVersion,
      brand: device.brand,
      type: device.isTablet ? 'tablet' : 'mobile',
      model: device.model,
      platform: OS,
      user_agent: selectDeviceUserAgent(state),
      connection_type: getConnectionType(network),
      connection_status: getIsConnectedStatus(network),
    },
    location: translateDomainDeviceLocation(selectDeviceLocation(state)),
    session: { id: sessionId },
    user: { device_id: selectDeviceId(state), ld_id: selectUserId(state) },
  };
};
