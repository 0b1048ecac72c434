import { useSyncExternalStore } from 'react';
import { createListeners } from './createListeners';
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
const listeners = createListeners();

const update = () => {
  current = pretendsOffline ? { ...(reported ?? unknown), isConnected: false } : reported;
  listeners.tell();
};

onNetworkChange((state) => {
  reported = state;
  update();
});

/** The last known state, or undefined before the first report. */
export const getNetInfoState = (): NetworkState | undefined => current;

export const useNetInfoContext = (): NetworkState =>
  useSyncExternalStore(listeners.add, getNetInfoState) ?? unknown;

export const network = {
  current: getNetInfoState,
  subscribe: listeners.add,
  /** For developers: the app believes to be without a connection. */
  pretendOffline: (offline: boolean): void => {
    pretendsOffline = offline;
    update();
  },
};
