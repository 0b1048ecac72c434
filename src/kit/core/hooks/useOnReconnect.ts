import { useEffect, useEffectEvent, useRef } from 'react';
import { useNetInfoContext } from '@/platform/network/network';

/** Calls `run` once the phone is online again. */
export function useOnReconnect(run: () => void) {
  const { isConnected } = useNetInfoContext();
  const wasOffline = useRef(false);
  const reconnect = useEffectEvent(run);
  useEffect(() => {
    if (wasOffline.current && isConnected) reconnect();
    wasOffline.current = isConnected === false;
  }, [isConnected]);
}
