import {
  BaseNavigationContainer,
  DarkTheme,
  DefaultTheme,
  type NavigationContainerRef,
  NavigationIndependentTree,
  type ParamListBase,
} from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { createStackNavigator } from '@/frame/createStackNavigator';
import { PushPopStackAnimationOptions } from '@/frame/presets';
import { Box } from '@/kit/core/Box';
import { useCloseOnBackKey } from '@/kit/core/hooks/useCloseOnBackKey';
import { BottomSheet, type BottomSheetHandle } from '@/kit/core/sheet/BottomSheet';
import { useTheme } from '@/kit/core/theme/useTheme';
import { OS } from '@/platform/os';
import { selectShowDeveloperSettings } from '@/state/slices/devSettings';
import { useAppSelector } from '@/state/store';
import { AdInspectorButton } from './floating/AdInspectorButton';
import { DevSettingsEntryPoint } from './floating/DevSettingsEntryPoint';
import { PerformanceHelper } from './performance/PerformanceHelper';
import { screens } from './screens';
import { useDevSettings } from './useDevSettings';
import { useDevSettingsNavigation } from './useDevSettingsNavigation';

const Stack = createStackNavigator<ParamListBase>();

/** The developers' screens, in a sheet over the app, and the button that opens it. */
export function DevSettingsNavigator() {
  useDevSettings();
  const isShown = useAppSelector(selectShowDeveloperSettings);
  const { closeDevSettings } = useDevSettingsNavigation();
  const isDark = useTheme().palette.type === 'dark';
  const sheet = useRef<BottomSheetHandle>(null);
  const navigation = useRef<NavigationContainerRef<ParamListBase>>(null);
  const [initialIndex] = useState(isShown ? 0 : -1);
  const [isOpen, setIsOpen] = useState(isShown);
  const [canGoBack, setCanGoBack] = useState(false);

  useEffect(() => {
    if (isShown) sheet.current?.expand();
    else sheet.current?.close();
  }, [isShown]);

  // Only once the sheet is open, as the key asks the latest first. From the first screen it closes the sheet.
  useCloseOnBackKey(isOpen && canGoBack, () => navigation.current?.goBack());

  return (
    <>
      <BottomSheet
        ref={sheet}
        portal={false}
        index={initialIndex}
        snapPoints={['90%']}
        enableDynamicSizing={false}
        enableContentPanningGesture={OS !== 'android'}
        keyboardBehavior="interactive"
        keyboardBlurBehavior="restore"
        onChange={(position) => setIsOpen(position >= 0)}
        // However it was closed: the button would otherwise do nothing, and the next start open the sheet.
        onClose={closeDevSettings}
        aria-label="Developer Settings"
      >
        <Box cx={{ flex: 1 }}>
          <NavigationIndependentTree>
            <BaseNavigationContainer
              ref={navigation}
              theme={isDark ? DarkTheme : DefaultTheme}
              onStateChange={(state) => setCanGoBack((state?.index ?? 0) > 0)}
            >
              <Stack.Navigator screenOptions={{ ...PushPopStackAnimationOptions, headerShown: false }}>
                {Object.entries(screens).map(([name, component]) => (
                  <Stack.Screen key={name} name={name} component={component} />
                ))}
              </Stack.Navigator>
            </BaseNavigationContainer>
          </NavigationIndependentTree>
        </Box>
      </BottomSheet>
      <PerformanceHelper />
      <DevSettingsEntryPoint />
      <AdInspectorButton />
    </>
  );
}
