import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { appState } from '../device/appState';

export interface NetworkState {
  type: 'wifi' | 'cellular' | 'ethernet' | 'none' | 'unknown' | 'other';
  /** Null while not known yet. */
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
  details: { ipAddress?: string; cellularGeneration?: string } | null;
}

const types: Partial<Record<NetInfoState['type'], NetworkState['type']>> = {
  wifi: 'wifi',
  cellular: 'cellular',
  ethernet: 'ethernet',
  none: 'none',
  unknown: 'unknown',
};

const read = (state: NetInfoState): NetworkState => ({
  type: types[state.type] ?? 'other',
  isConnected: state.isConnected,
  isInternetReachable: state.isInternetReachable,
  details:
    state.type === 'wifi'
      ? { ipAddress: state.details.ipAddress ?? undefined }
      : state.type === 'cellular'
        ? { cellularGeneration: state.details.cellularGeneration ?? undefined }
        : null,
});

// iPhones tell an app in the background nothing: it would come back with the network that it had before.
appState.onForeground(() => {
  NetInfo.refresh().catch(() => undefined);
});

export const onNetworkChange = (listener: (state: NetworkState) => void): (() => void) =>
  NetInfo.addEventListener((state) => listener(read(state)));
