import type { NetworkState } from './networkSource';

const read = (): NetworkState => {
  // `onLine` is missing in test runners, which count as connected.
  const online = globalThis.navigator?.onLine ?? true;
  return {
    type: online ? 'wifi' : 'none',
    isConnected: online,
    isInternetReachable: online,
    details: null,
  };
};

export const onNetworkChange = (listener: (state: NetworkState) => void): (() => void) => {
  const report = () => listener(read());
  report();
  globalThis.addEventListener?.('online', report);
  globalThis.addEventListener?.('offline', report);
  return () => {
    globalThis.removeEventListener?.('online', report);
    globalThis.removeEventListener?.('offline', report);
  };
};
