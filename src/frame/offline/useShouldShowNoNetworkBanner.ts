import { useEffect, useState } from 'react';
import { useNetInfoContext } from '@/platform/network/network';
import { type NetworkStatus, selectNetworkRequests, selectNetworkStatus } from '@/state/slices/network';
import { useAppSelector } from '@/state/store';

/** The banner hides after a while: without another request nothing proves that the connection is back. */
const SHOWN_AFTER_FAILURE_MS = 6000;

export function useShouldShowNoNetworkBanner() {
  const isOffline = useNetInfoContext().isConnected === false;
  const requests = useAppSelector(selectNetworkRequests);
  const requestStatus = useAppSelector(selectNetworkStatus);
  const networkStatus: NetworkStatus = isOffline ? 'down' : requestStatus;
  const lastFailure = requests.findLast(({ status }) => status === 'network-error');
  const [isLongAgo, setIsLongAgo] = useState(false);

  useEffect(() => {
    if (!lastFailure || isOffline) return undefined;
    const timer = setTimeout(() => setIsLongAgo(true), SHOWN_AFTER_FAILURE_MS);
    return () => {
      clearTimeout(timer);
      setIsLongAgo(false);
    };
  }, [lastFailure, isOffline]);

  return {
    networkStatus,
    showBanner: isOffline || (networkStatus !== 'up' && !isLongAgo),
    wasLastRequestNetworkError: lastFailure !== undefined && lastFailure === requests.at(-1),
  };
}
