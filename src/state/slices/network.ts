import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { migrateFromAsyncStorage } from '../persistence/migrateFromAsyncStorage';
import { persistRecord } from '../persistence/persistRecord';
import { fastRecordStorage } from '../storage/fastRecordStorage';

export type RequestStatus = 'success' | 'graphql-error' | 'network-error' | 'server-error';

export type NetworkThrottle = 'none' | 'slow' | 'error' | 'network-error' | 'no-internet';

type NetworkState = {
  /** The outcomes of the last requests, oldest first. */
  networkRequests: { status: RequestStatus }[];
  /** Set by developers: how the network pretends to behave. */
  throttle: NetworkThrottle;
  noConnection: boolean;
};

const initialState: NetworkState = { networkRequests: [], throttle: 'none', noConnection: false };

const KEPT_REQUESTS = 20;

const RECENT_REQUESTS = 5;

export type NetworkStatus = 'up' | 'recovering' | 'degraded' | 'unstable' | 'down';

/** Judged by whether the last requests reached the backend at all. */
export function getNetworkStatus(requests: NetworkState['networkRequests']): NetworkStatus {
  const recent = requests.slice(-RECENT_REQUESTS);
  const failures = recent.filter(({ status }) => status === 'network-error').length;
  if (failures === 0) return 'up';
  if (failures === recent.length) return 'down';
  if (recent.at(-1)?.status !== 'network-error') return 'recovering';
  return failures > 2 ? 'unstable' : 'degraded';
}

const slice = createSlice({
  name: 'network',
  initialState,
  reducers: {
    addNetworkRequest: (state, { payload }: PayloadAction<{ status: RequestStatus }>) => ({
      ...state,
      networkRequests: [...state.networkRequests, payload].slice(-KEPT_REQUESTS),
    }),
    throttleNetwork: (state, { payload }: PayloadAction<NetworkThrottle>) => ({
      ...state,
      throttle: payload,
    }),
    enableNoConnection: (state) => ({ ...state, noConnection: true }),
    disableNoConnection: (state) => ({ ...state, noConnection: false }),
  },
  selectors: {
    selectNetworkRequests: (state) => state.networkRequests,
    selectNetworkStatus: (state) => getNetworkStatus(state.networkRequests),
    selectNetworkThrottle: (state) => state.throttle,
    selectNoConnection: (state) => state.noConnection,
  },
});

export const { addNetworkRequest, throttleNetwork, enableNoConnection, disableNoConnection } = slice.actions;
export const { selectNetworkRequests, selectNetworkStatus, selectNetworkThrottle, selectNoConnection } =
  slice.selectors;

export const networkReducer = persistRecord<NetworkState>(
  {
    key: 'network',
    storage: fastRecordStorage,
    version: 1,
    blacklist: ['networkRequests'],
    migrate: migrateFromAsyncStorage('persist:network'),
  },
  slice.reducer,
);
