import { useEffect, useState } from 'react';
import { useNetInfoContext } from '@/platform/network';
import { selectNetworkRequests, selectNetworkStatus } from '@/state/slices/network';
import { useAppSelector } from '@/state/store';

/** Nobody may send another request that would prove the connection sound. */
const RECOVERY_SHOWN_MS = 4000;

export function useShouldShowNoNetworkBanner() {
  const { isConnected } = useNetInfoContext();
  const status = useAppSelector(selectNetworkStatus);
  const lastRequest = useAppSelector(selectNetworkRequests).at(-1);
  const isRecovering = status === 'recovering';
  const [hasRecovered, setHasRecovered] = useState(false);

  useEffect(() => {
    if (!isRecovering) return undefined;
    const timer = setTimeout(() => setHasRecovered(true), RECOVERY_SHOWN_MS);
    return () => {
      clearTimeout(timer);
      setHasRecovered(false);
    };
  }, [isRecovering]);

  return {
    showBanner: isConnected === false || (status !== 'up' && !(isRecovering && hasRecovered)),
    wasLastRequestNetworkError: lastRequest?.status === 'network-error',
  };
}
