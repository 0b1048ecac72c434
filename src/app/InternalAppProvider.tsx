import { PortalProvider } from '@gorhom/portal';
import type { PropsWithChildren } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { FtueProvider } from '@/domain/first-use/FtueProvider';
import { OnboardingFlowProvider } from '@/domain/onboarding/OnboardingFlowProvider';
import { AuthUserProvider } from '@/domain/session/AuthUserProvider';
import { useBottomTabBarStyle } from '@/frame/bottom-tab/useBottomTabBarStyle';
import { DialogProvider } from '@/kit/core/dialog/DialogProvider';
import { ErrorBoundary } from '@/kit/core/error/ErrorBoundary';
import { BottomSheetModalProvider } from '@/kit/core/sheet/BottomSheetModalProvider';
import { ToastProvider } from '@/kit/core/toast/ToastProvider';
import { ImageProvider } from '@/kit/native/ImageProvider';
import { StatusModalProvider } from '@/kit/native/status/StatusModalProvider';
import { linking } from '@/platform/other-apps/linking';
import { GestureRoot } from '@/platform/screen/GestureRoot';
import { Advertising } from './Advertising';
import type { InitialProps } from './App';
import { DeveloperTools } from './DeveloperTools';
import { ExperimentGroups } from './ExperimentGroups';
import { LDAppProvider } from './LDAppProvider';
import { LoadPaymentsOnAppLaunch } from './LoadPaymentsOnAppLaunch';
import { loadSettings } from './loadSettings';
import { Nested } from './Nested';
import { NavigationProvider } from './navigation/NavigationProvider';
import { RootStackNavigator } from './navigation/RootStackNavigator';
import { PostFlowInvitation } from './PostFlowInvitation';
import { AnalyticsProvider } from './providers/AnalyticsProvider';
import { ApolloProvider } from './providers/ApolloProvider';
import { AppStateProvider } from './providers/AppStateProvider';
import { AppThemeProvider } from './providers/AppThemeProvider';
import { SettingsProvider } from './providers/SettingsProvider';
import { TranslationProvider } from './providers/TranslationProvider';
import { SkeletonLoaderSplashScreen } from './SkeletonLoaderSplashScreen';
import { StartObserver } from './StartObserver';

const SafeArea = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>
);

/** An iPhone's launch link may lead to the very page that has failed: it isn't opened a second time. */
const AppErrorBoundary = ({ children }: PropsWithChildren) => (
  <ErrorBoundary variant="Provider" onReset={() => linking.noteReopening(undefined)}>
    {children}
  </ErrorBoundary>
);

/** Toasts leave the tab bar in sight. */
const Toasts = ({ children }: PropsWithChildren) => (
  <ToastProvider bottomInset={useBottomTabBarStyle().totalHeight}>{children}</ToastProvider>
);

const Settings = ({ children }: PropsWithChildren) => (
  <SettingsProvider loadSettings={loadSettings}>{children}</SettingsProvider>
);

/** Theme and texts lie outside the GraphQL client, whose notices need them. */
const surroundings = [GestureRoot, SafeArea, AppThemeProvider, TranslationProvider, AppErrorBoundary];

const services = [
  Settings,
  ApolloProvider,
  AuthUserProvider,
  AppStateProvider,
  FtueProvider,
  OnboardingFlowProvider,
  NavigationProvider,
  PortalProvider,
  BottomSheetModalProvider,
  DialogProvider,
  Toasts,
  StatusModalProvider,
  ImageProvider,
  AnalyticsProvider,
];

/** The providers around the whole app. */
export const InternalAppProvider = ({ initialProps }: { initialProps: InitialProps }) => (
  <Nested providers={surroundings}>
    <StartObserver />
    <Nested providers={services}>
      <LDAppProvider initialProps={initialProps}>
        <RootStackNavigator />
        <PostFlowInvitation />
        <LoadPaymentsOnAppLaunch />
        <Advertising />
        <ExperimentGroups />
        <DeveloperTools />
      </LDAppProvider>
    </Nested>
    <SkeletonLoaderSplashScreen />
  </Nested>
);
