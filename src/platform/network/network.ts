import { useSyncExternalStore } from 'react';
import { createListeners } from '../createListeners';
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
  /** Makes the app believe that it has no connection, for developers. */
  pretendOffline: (offline: boolean): void => {
    pretendsOffline = offline;
    update();
  },
};
