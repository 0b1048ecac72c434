import { useSellerPerformanceSummaryQuery as useSummaryQuery } from '@/graphql/generated/seller-performance';
import { getFormattedDataDateRange, NUMBER_OF_LOOK_BACK_DAYS } from './lookBack';

/** Performance summary of the seller's last days, asked for once; refetch for newer figures. */
export const useSellerPerformanceSummaryQuery = (options?: { skip?: boolean }) =>
  useSummaryQuery({
    ...options,
    variables: { input: getFormattedDataDateRange(NUMBER_OF_LOOK_BACK_DAYS) },
    fetchPolicy: 'cache-first',
    nextFetchPolicy: 'cache-only',
    notifyOnNetworkStatusChange: true,
  });
