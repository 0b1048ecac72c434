import {
  BaseNavigationContainer,
  DarkTheme,
  DefaultTheme,
  type NavigationContainerRef,
  NavigationIndependentTree,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { createStackNavigator } from '@/frame/createStackNavigator';
import { PushPopStackAnimationOptions } from '@/frame/presets';
import { Box } from '@/kit/core/Box';
import { useCloseOnBackKey } from '@/kit/core/hooks/useCloseOnBackKey';
import { BottomSheet, type BottomSheetHandle } from '@/kit/core/sheet/BottomSheet';
import { useTheme } from '@/kit/core/theme/useTheme';
import { OS } from '@/platform/device/os';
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
  /** The sheet's screens, as it opens again where it was left. */
  const [screensLeftOpen, setScreensLeftOpen] = useState<NavigationState>();
  const canGoBack = (screensLeftOpen?.index ?? 0) > 0;

  // The sheet stays mounted until it has slid away.
  const [isMounted, setIsMounted] = useState(isShown);
  if (isShown && !isMounted) setIsMounted(true);
  useEffect(() => {
    if (!isShown) sheet.current?.close();
  }, [isShown]);

  // The back key goes back within the sheet; on the first screen the sheet's own handler closes it.
  useCloseOnBackKey(isMounted && canGoBack, () => navigation.current?.goBack());

  function leave() {
    // The sheet is stored as closed, however that came about: the next start would open it again.
    closeDevSettings();
    setIsMounted(false);
  }

  return (
    <>
      {isMounted && (
        <BottomSheet
          ref={sheet}
          portal={false}
          snapPoints={['90%']}
          enableDynamicSizing={false}
          enableContentPanningGesture={OS !== 'android'}
          keyboardBehavior="interactive"
          keyboardBlurBehavior="restore"
          onClose={leave}
          aria-label="Developer Settings"
        >
          <Box cx={{ flex: 1 }}>
            <NavigationIndependentTree>
              <BaseNavigationContainer
                ref={navigation}
                theme={isDark ? DarkTheme : DefaultTheme}
                initialState={screensLeftOpen}
                onStateChange={setScreensLeftOpen}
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
      )}
      <PerformanceHelper />
      <DevSettingsEntryPoint />
      <AdInspectorButton />
    </>
  );
}
