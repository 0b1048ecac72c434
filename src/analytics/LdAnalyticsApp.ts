import { Dimensions } from 'react-native';
import { getLdUserAgent } from '@/config/headers/userAgent';
import { logError } from '@/platform/debugLog';
import { device, getPowerState } from '@/platform/device/device';
import { apiLevel, OS } from '@/platform/device/os';
import { crashReporter } from '@/platform/services/crashReporter';
import { firebaseAnalytics } from '@/platform/services/firebaseAnalytics';
import { logAppsflyerEvent } from './appsflyer';
import { LD_EVENT_APP_STATE_ACTIVE, LD_EVENT_DEVICE_INFO, LD_MEMORY_WARNING_EVENT } from './eventNames';
import { getLastScreenView, setLastScreenView } from './lastScreenView';
import { type EventParams, logEvent } from './logEvent';
import { type AnalyticsElementType, buildClickEventParams, buildScreenViewEventParams } from './uiEvent';

const readDevice = (): EventParams => {
  const { batteryLevel, batteryState, lowPowerMode } = getPowerState();
  const { height, width, scale, fontScale } = Dimensions.get('window');
  return {
    ...(OS === 'android' && {
      api_level: apiLevel,
      base_os: device.baseOs(),
      max_memory: device.maxMemory(),
    }),
    free_disk_storage: device.freeDisk(),
    power_state_battery_level: batteryLevel,
    power_state_battery_state: batteryState,
    power_state_low_power_mode: lowPowerMode,
    total_disk_capacity: device.totalDisk(),
    total_memory: device.totalMemory(),
    used_memory: device.usedMemory(),
    user_agent: getLdUserAgent(),
    is_battery_charging: device.isCharging(),
    is_tablet: device.isTablet,
    window_height: height,
    window_width: width,
    window_scale: scale,
    window_font_scale: fontScale,
  };
};

export const LdAnalyticsApp = {
  /** Call it each time a screen gains the focus; the screen seen before becomes the origin. */
  trackScreenView: (screenName: string, screenRoute?: string, isDeepLink = false): void => {
    const origin = getLastScreenView();
    const view = buildScreenViewEventParams(
      screenName,
      screenRoute,
      origin.screenName,
      origin.screenRoute,
      isDeepLink,
    );
    crashReporter.log(`Screen: ${screenName}`);
    firebaseAnalytics
      .logScreenView({
        screen_class: screenName,
        screen_name: screenName,
        origin_screen_name: origin.screenName,
        origin_screen_route: origin.screenRoute,
        is_deep_link: isDeepLink,
      })
      .catch(() => undefined);
    logEvent('screenview', view);
    setLastScreenView({ screenName, screenRoute });
  },

  trackAppStateChange: (state: string): void => crashReporter.log(`System: App State Changed: ${state}`),

  trackScreenClickEvent: (screenName: string, elementName: string, elementType: AnalyticsElementType): void =>
    logEvent(`${screenName}_click`, buildClickEventParams(screenName, elementName, elementType)),

  trackAppStateActive: (): void => {
    const params = {
      platform_os: OS,
      platform_version: device.systemVersion,
      device_brand: device.brand,
      device_type: device.type,
      device_hardware: device.hardware(),
    };
    logEvent(LD_EVENT_APP_STATE_ACTIVE, params);
    logAppsflyerEvent(LD_EVENT_APP_STATE_ACTIVE, params);
  },

  /** A phone that can't tell one of the values leaves the event out. */
  trackDeviceInfo: (colorThemeId?: string, followsDeviceTheme?: boolean): void => {
    try {
      logEvent(LD_EVENT_DEVICE_INFO, {
        ...readDevice(),
        color_theme_match_device: followsDeviceTheme,
        color_theme_id: colorThemeId,
      });
    } catch (error) {
      logError(error, 'Device information');
    }
  },

  trackLowMemoryWarning: (appState: string): void =>
    logEvent(LD_MEMORY_WARNING_EVENT, { app_state: appState }),
};

/** The id that the analytics service gave this installation, for the checkout. */
export const getAnalyticsInstanceId = (): Promise<string> => firebaseAnalytics.getAppInstanceId();
