import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { LDAnalyticsNavigation, LDNavigatorElementType } from '@/analytics/LDAnalyticsNavigation';
import { LdAnalyticsApp } from '@/analytics/LdAnalyticsApp';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useAndroidBackButton } from './useAndroidBackButton';
import { useNavigationClicks } from './useNavigationClicks';
import { useSetInstrumentationAttributes } from './useSetInstrumentationAttributes';

/**
 * Logs that the screen is seen, each time it gains the focus, and how it is left. For screens within `Screen`.
 * `trackNow` also logs it as soon as the hook is there, focused or not.
 */
export function useScreenEvents(screenName: string, trackNow = false) {
  const { name, path } = useRoute();
  const setAttributes = useSetInstrumentationAttributes();

  const logView = useEffectEvent(() => {
    setAttributes({ screenName });
    // Deep links have a path, but in a browser so has every start: the bare address doesn't count as a link.
    LdAnalyticsApp.trackScreenView(screenName, name, path !== undefined && path !== '/');
  });
  useEffect(() => {
    if (trackNow) logView();
  }, [trackNow]);

  useOnFocus(() => logView());

  useAndroidBackButton(() => {
    LDAnalyticsNavigation.trackNavigationButtonClick({
      screenName,
      elementName: LDNavigatorElementType.SystemBack,
    });
    return false;
  });
  useNavigationClicks(screenName);
}
