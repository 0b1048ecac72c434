import { useSyncExternalStore } from 'react';
import { type NetworkState, onNetworkChange } from './networkSource';

export type { NetworkState };

const unknown: NetworkState = {
  type: 'unknown',
  isConnected: null,
  isInternetReachable: null,
  details: null,
};

let reported: NetworkState | undefined;
let current: NetworkState | undefined;
let pretendsOffline = false;
const listeners = new Set<() => void>();

const update = () => {
  current = pretendsOffline ? { ...(reported ?? unknown), isConnected: false } : reported;
  for (const listener of listeners) listener();
};

onNetworkChange((state) => {
  reported = state;
  update();
});

const subscribe = (listener: () => void): (() => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/** The last known state, or undefined before the first report. */
export const getNetInfoState = (): NetworkState | undefined => current;

export const useNetInfoContext = (): NetworkState =>
  useSyncExternalStore(subscribe, getNetInfoState) ?? unknown;

export const network = {
  current: getNetInfoState,
  subscribe,
  /** For developers: the app believes to be without a connection. */
  pretendOffline: (offline: boolean): void => {
    pretendsOffline = offline;
    update();
  },
};
