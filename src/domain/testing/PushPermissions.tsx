import type { PropsWithChildren } from 'react';
import { IntlProvider } from 'react-intl';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { store } from '@/state/store';
import { LDLivePermissionProvider } from '../permissions/push/LDLivePermissionProvider';
import { PushNotificationPermissionProvider } from '../permissions/push/PushNotificationPermissionProvider';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

/** What the app puts around whoever asks for notifications. */
export const PushPermissions = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <IntlProvider locale="en">
      <SafeAreaProvider initialMetrics={metrics}>
        <LDLivePermissionProvider>
          <PushNotificationPermissionProvider>{children}</PushNotificationPermissionProvider>
        </LDLivePermissionProvider>
      </SafeAreaProvider>
    </IntlProvider>
  </Provider>
);
