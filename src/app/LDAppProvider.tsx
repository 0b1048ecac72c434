import type { PropsWithChildren } from 'react';
import { AuthUserProvider } from '@/domain/session/AuthUserProvider';
import type { InitialProps } from './App';
import { LDAnalyticsProvider } from './providers/LDAnalyticsProvider';
import { RealtimeConnectionProvider } from './providers/RealtimeConnectionProvider';
import { useLogDeviceReconciliationEvent } from './useLogDeviceReconciliationEvent';

type LDAppProviderProps = PropsWithChildren<{ initialProps: InitialProps }>;

/** The services that start with the app and that its screens share. */
export const LDAppProvider = ({ children }: LDAppProviderProps) => {
  useLogDeviceReconciliationEvent();
  return (
    <AuthUserProvider>
      <RealtimeConnectionProvider>
        <LDAnalyticsProvider>{children}</LDAnalyticsProvider>
      </RealtimeConnectionProvider>
    </AuthUserProvider>
  );
};
