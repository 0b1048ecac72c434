import { PortalProvider } from '@gorhom/portal';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { FtueProvider } from '@/domain/ftue/FtueProvider';
import { ErrorBoundary } from '@/kit/core/error/ErrorBoundary';
import { ThemeProvider } from '@/kit/core/theme/ThemeProvider';
import { ToastProvider } from '@/kit/core/toast/ToastProvider';
import type { InitialProps } from './App';
import { LDAppProvider } from './LDAppProvider';
import { loadSettings } from './loadSettings';
import { NavigationProvider } from './navigation/NavigationProvider';
import { RootStackNavigator } from './navigation/RootStackNavigator';
import { AnalyticsProvider } from './providers/AnalyticsProvider';
import { ApolloProvider } from './providers/ApolloProvider';
import { AppStateProvider } from './providers/AppStateProvider';
import { SettingsProvider } from './providers/SettingsProvider';
import { TranslationProvider } from './providers/TranslationProvider';
import { StartObserver } from './StartObserver';

/** What the whole app stands in. Theme and texts lie outside the client: its notices need them. */
export const InternalAppProvider = ({ initialProps }: { initialProps: InitialProps }) => (
  <GestureHandlerRootView style={styles.root}>
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <ThemeProvider>
        <TranslationProvider>
          <ErrorBoundary variant="Provider">
            <StartObserver />
            <SettingsProvider loadSettings={loadSettings}>
              <ApolloProvider>
                <AppStateProvider>
                  <FtueProvider>
                    <NavigationProvider>
                      <PortalProvider>
                        <ToastProvider>
                          <AnalyticsProvider>
                            <LDAppProvider initialProps={initialProps}>
                              <RootStackNavigator />
                            </LDAppProvider>
                          </AnalyticsProvider>
                        </ToastProvider>
                      </PortalProvider>
                    </NavigationProvider>
                  </FtueProvider>
                </AppStateProvider>
              </ApolloProvider>
            </SettingsProvider>
          </ErrorBoundary>
        </TranslationProvider>
      </ThemeProvider>
    </SafeAreaProvider>
  </GestureHandlerRootView>
);

const styles = StyleSheet.create({ root: { flex: 1 } });
