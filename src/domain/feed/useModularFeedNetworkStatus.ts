import { NetworkStatus } from '@apollo/client';

const FIRST_LOADS = [NetworkStatus.loading, NetworkStatus.setVariables];

interface Request {
  loading: boolean;
  networkStatus: NetworkStatus;
}

/** Network status: tells a load of something new from one of the same again. */
export const useModularFeedNetworkStatus = ({ loading, networkStatus }: Request) => ({
  loading,
  initialLoad: loading && FIRST_LOADS.includes(networkStatus),
  refreshing: networkStatus === NetworkStatus.refetch,
});
