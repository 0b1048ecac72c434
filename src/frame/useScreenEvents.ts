import { useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { LDAnalyticsNavigation, LDNavigatorElementType } from '@/analytics/LDAnalyticsNavigation';
import { LdAnalyticsApp } from '@/analytics/LdAnalyticsApp';
import { useAndroidBackButton } from './useAndroidBackButton';
import { useNavigationClicks } from './useNavigationClicks';
import { useSetInstrumentationAttributes } from './useSetInstrumentationAttributes';

/** Logs that the screen is seen, each time it gains the focus, and how it is left. For screens within `Screen`. */
export function useScreenEvents(screenName: string) {
  const { name, path } = useRoute();
  const setAttributes = useSetInstrumentationAttributes();

  const logView = useEffectEvent(() => {
    setAttributes({ screenName });
    // A browser gives every start an address; the bare one leads nowhere in particular.
    LdAnalyticsApp.trackScreenView(screenName, name, path !== undefined && path !== '/');
  });
  // An effect with another identity would log the view again.
  useFocusEffect(useCallback(() => logView(), []));

  useAndroidBackButton(() => {
    LDAnalyticsNavigation.trackNavigationButtonClick({
      screenName,
      elementName: LDNavigatorElementType.SystemBack,
    });
    return false;
  });
  useNavigationClicks(screenName);
}
