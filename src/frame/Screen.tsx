import type { ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  type KeyboardAvoidingViewProps,
  StatusBar,
  type StatusBarProps,
} from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';
import { ErrorBoundary, type ErrorBoundaryProps } from '@/kit/core/error/ErrorBoundary';
import { useIsKeyboardShown } from '@/kit/core/hooks/useIsKeyboardShown';
import { ScreenProvider } from '@/kit/core/screen/ScreenContext';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { LDScreenProvider } from '@/kit/native/LDScreenProvider';
import { ScreenFailure } from './ScreenFailure';

export interface ScreenProps {
  /** Screen name for analytics and for the components within. */
  name: string;
  /** The edges to keep clear of; without them all four, or for a "modal" those below its top. */
  edges?: readonly Edge[];
  variant?: 'modal';
  disableKeyboardAvoidance?: boolean;
  /** Null leaves the status bar as it is. */
  StatusBarProps?: StatusBarProps | null;
  ErrorBoundaryProps?: ErrorBoundaryProps;
  KeyboardAvoidingViewProps?: KeyboardAvoidingViewProps;
  cx?: Cx;
  testId?: string;
  children?: ReactNode;
}

/** The frame of a screen. It logs nothing: see `useScreenEvents`. */
export function Screen({
  name,
  variant,
  edges,
  disableKeyboardAvoidance = false,
  StatusBarProps,
  ErrorBoundaryProps,
  KeyboardAvoidingViewProps,
  cx,
  testId,
  children,
}: ScreenProps) {
  const styles = useStyles();
  const defaultEdges = useDefaultEdges(variant);
  const statusBar = useScreenStatusBarProps(StatusBarProps);
  return (
    <ErrorBoundary FallbackComponent={ScreenFailure} {...ErrorBoundaryProps}>
      <ScreenProvider name={name}>
        <LDScreenProvider screenName={name}>
          {StatusBarProps !== null && <StatusBar {...statusBar} />}
          <SafeAreaView edges={edges ?? defaultEdges} style={[styles.root, cx]} testID={testId}>
            <KeyboardAvoidingView
              // Windows that reach below the system's bars aren't made smaller for the keyboard, on either phone.
              behavior="padding"
              enabled={!disableKeyboardAvoidance}
              {...KeyboardAvoidingViewProps}
              style={[styles.content, KeyboardAvoidingViewProps?.style]}
            >
              {children}
            </KeyboardAvoidingView>
          </SafeAreaView>
        </LDScreenProvider>
      </ScreenProvider>
    </ErrorBoundary>
  );
}

function useDefaultEdges(variant: ScreenProps['variant']): readonly Edge[] | undefined {
  const isKeyboardShown = useIsKeyboardShown();
  if (variant !== 'modal') return undefined;
  return isKeyboardShown ? ['left', 'right'] : ['left', 'right', 'bottom'];
}

function useScreenStatusBarProps(props?: StatusBarProps | null): StatusBarProps {
  const { palette } = useTheme();
  return {
    barStyle: palette.type === 'dark' ? 'light-content' : 'dark-content',
    ...props,
  };
}

const useStyles = makeStyles(({ palette }) => ({
  root: { flex: 1, backgroundColor: palette.background.default },
  content: { flex: 1 },
}));
