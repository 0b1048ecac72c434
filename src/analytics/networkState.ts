import { getNetInfoState, type NetworkState } from '@/platform/network/network';

type State = NetworkState | undefined;

const status = (value: boolean | null | undefined) => (value == null ? 'unknown' : String(value));

export const getConnectionType = (state: State): string => state?.type ?? 'unknown';

export const getConnectionCellularGeneration = (state: State): string | undefined =>
  state?.details?.cellularGeneration;

export const getIsConnectedStatus = (state: State): string => status(state?.isConnected);

export const getIsInternetReachableStatus = (state: State): string => status(state?.isInternetReachable);

export const getHasActiveConnectionStatus = (state: State): string =>
  status(state && Boolean(state.isConnected && state.isInternetReachable !== false));

/** The connection as all network events describe it. */
export const getNetworkStateParams = () => {
  const state = getNetInfoState();
  return {
    connection_type: getConnectionType(state),
    connection_cellular_generation: getConnectionCellularGeneration(state),
    connection_status: getIsConnectedStatus(state),
    reachability_status: getIsInternetReachableStatus(state),
    has_active_connection: getHasActiveConnectionStatus(state),
  };
};
