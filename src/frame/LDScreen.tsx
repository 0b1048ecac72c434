import { useRoute } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import {
  Keyboard,
  KeyboardAvoidingView,
  type KeyboardAvoidingViewProps as KeyboardProps,
  StatusBar,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LDAnalyticsNavigation, LDNavigatorElementType } from '@/analytics/LDAnalyticsNavigation';
import { LdAnalyticsApp } from '@/analytics/LdAnalyticsApp';
import { ErrorBoundary } from '@/kit/core/error/ErrorBoundary';
import { useIsKeyboardShown } from '@/kit/core/hooks/useIsKeyboardShown';
import { useTheme } from '@/kit/core/theme/useTheme';
import { LD_SCREEN_PROVIDER_DEFAULT_SCREEN_NAME, LDScreenProvider } from '@/kit/native/LDScreenProvider';
import { type BackgroundType, useColorForBackgroundColor } from '@/kit/native/theme/backgroundColors';
import type { NavigationPayload } from '@/navigation/router/types';
import { useOnFocus } from '@/navigation/useOnFocus';
import { OS } from '@/platform/device/os';
import { ScreenFailure } from './ScreenFailure';
import { TapArea } from './TapArea';
import { useAndroidBackButton } from './useAndroidBackButton';
import { useNavigationClicks } from './useNavigationClicks';
import { useSetInstrumentationAttributes } from './useSetInstrumentationAttributes';

type SafeAreaMode = 'all' | 'top' | 'bottom' | 'none';

export interface LDScreenProps {
  /** Screen name for analytics; an empty one switches them off. */
  screenName?: string;
  safeAreaMode?: SafeAreaMode;
  backgroundColor?: BackgroundType;
  /** Status bar tint, on iOS only. */
  forceStatusBarTint?: 'light' | 'dark';
  dismissKeyboardOnTap?: boolean;
  disableKeyboardAvoidance?: boolean;
  KeyboardAvoidingViewProps?: KeyboardProps;
  onFocus?: () => void;
  onBlur?: () => void;
  /** Also logs the view, and calls `onFocus`, as soon as the screen is there, focused or not. */
  remodel?: boolean;
  /** True keeps the phone's back key from leaving the screen. */
  onBackPressed?: () => boolean;
  blockAndroidBackButton?: boolean;
  testID?: string;
  children?: ReactNode;
}

/** The frame of the older screens: it also logs when they are seen and left. */
export function LDScreen({
  screenName = LD_SCREEN_PROVIDER_DEFAULT_SCREEN_NAME,
  safeAreaMode = 'all',
  backgroundColor: backgroundType = 'primary',
  forceStatusBarTint,
  dismissKeyboardOnTap = false,
  disableKeyboardAvoidance = false,
  KeyboardAvoidingViewProps,
  onFocus,
  onBlur,
  remodel = false,
  onBackPressed,
  blockAndroidBackButton = false,
  testID,
  children,
}: LDScreenProps) {
  const backgroundColor = useColorForBackgroundColor(backgroundType);
  const padding = useSafeAreaPadding(safeAreaMode);
  const shade = useTheme().palette.type;
  const contentTint = (OS === 'ios' && forceStatusBarTint) || (shade === 'dark' ? 'light' : 'dark');

  useScreenView(screenName, remodel, onFocus, onBlur);
  useNavigationClicks(screenName);
  useAndroidBackButton(() => {
    if (screenName) {
      const elementName = LDNavigatorElementType.SystemBack;
      LDAnalyticsNavigation.trackNavigationButtonClick({ screenName, elementName });
    }
    return blockAndroidBackButton || (onBackPressed?.() ?? false);
  });

  const screen = (
    <ErrorBoundary FallbackComponent={ScreenFailure}>
      <LDScreenProvider screenName={screenName}>
        <View testID={testID} style={[{ flex: 1, backgroundColor }, !dismissKeyboardOnTap && padding]}>
          <StatusBar animated barStyle={`${contentTint}-content`} />
          {dismissKeyboardOnTap ? (
            // What avoids the keyboard measures from the top of its parent, which has to be the window's.
            <TapArea onTap={() => Keyboard.dismiss()} cx={padding}>
              {children}
            </TapArea>
          ) : (
            children
          )}
        </View>
      </LDScreenProvider>
    </ErrorBoundary>
  );

  if (disableKeyboardAvoidance) return screen;
  return (
    <KeyboardAvoidingView
      // Windows that reach below the system's bars aren't made smaller for the keyboard, on either phone.
      behavior="padding"
      style={{ flex: 1, backgroundColor }}
      {...KeyboardAvoidingViewProps}
    >
      {screen}
    </KeyboardAvoidingView>
  );
}

const edgesOf = {
  all: ['top', 'right', 'bottom', 'left'],
  top: ['top'],
  bottom: ['bottom'],
  none: [],
} as const;

const paddingOf = {
  top: 'paddingTop',
  right: 'paddingRight',
  bottom: 'paddingBottom',
  left: 'paddingLeft',
} as const;

/** Padding for the safe area; none at the bottom while the keyboard covers it. */
function useSafeAreaPadding(mode: SafeAreaMode) {
  const insets = useSafeAreaInsets();
  const isKeyboardShown = useIsKeyboardShown();
  const padding = Object.fromEntries(edgesOf[mode].map((edge) => [paddingOf[edge], insets[edge]]));
  return isKeyboardShown ? { ...padding, paddingBottom: 0 } : padding;
}

function useScreenView(screenName: string, trackNow: boolean, onFocus?: () => void, onBlur?: () => void) {
  const { name, params } = useRoute();
  const setAttributes = useSetInstrumentationAttributes();

  const see = useEffectEvent(() => {
    if (screenName) {
      setAttributes({ screenName });
      const { details }: Partial<NavigationPayload> = params ?? {};
      LdAnalyticsApp.trackScreenView(screenName, name, details?.metaData.isDeepLink ?? false);
    }
    onFocus?.();
  });
  useEffect(() => {
    if (trackNow) see();
  }, [trackNow]);
  useOnFocus(() => see(), onBlur);
}
