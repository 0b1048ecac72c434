import { useSellerPerformanceSummaryQuery as useSummaryQuery } from '@/graphql/generated/seller-performance';
import { getFormattedDataDateRange, NUMBER_OF_LOOK_BACK_DAYS } from './lookBack';

/** How the seller's last days went, in totals. Asked for once; whoever wants newer figures refetches. */
export const useSellerPerformanceSummaryQuery = (options?: { skip?: boolean }) =>
  useSummaryQuery({
    ...options,
    variables: { input: getFormattedDataDateRange(NUMBER_OF_LOOK_BACK_DAYS) },
    fetchPolicy: 'cache-first',
    nextFetchPolicy: 'cache-only',
    notifyOnNetworkStatusChange: true,
  });
