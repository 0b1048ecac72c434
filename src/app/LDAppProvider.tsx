import type { PropsWithChildren } from 'react';
import type { InitialProps } from './App';
import { LDAnalyticsProvider } from './providers/LDAnalyticsProvider';
import { useLogDeviceReconciliationEvent } from './useLogDeviceReconciliationEvent';

type LDAppProviderProps = PropsWithChildren<{ initialProps: InitialProps }>;

/** The services that start with the app and that its screens share. */
export const LDAppProvider = ({ children }: LDAppProviderProps) => {
  useLogDeviceReconciliationEvent();
  return <LDAnalyticsProvider>{children}</LDAnalyticsProvider>;
};
