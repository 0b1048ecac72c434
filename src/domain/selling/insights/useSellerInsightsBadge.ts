import { useIsLoggedIn } from '@/state/session/session';
import { selectSellerInsightsTimestamp, setSellerInsightsTimestamp } from '@/state/slices/myListings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useSellerPerformanceSummaryQuery } from './useSellerPerformanceSummaryQuery';

/** Insights badge: whether there are some that the seller hasn't opened yet. */
export function useSellerInsightsBadge() {
  const dispatch = useAppDispatch();
  const seen = useAppSelector(selectSellerInsightsTimestamp);
  const { data, loading } = useSellerPerformanceSummaryQuery({ skip: !useIsLoggedIn() });
  const latest = data?.sellerPerformanceSummary?.insights?.lastProcessingTimestamp;
  const showInsightsBadge = !loading && Boolean(latest) && latest !== seen;
  return {
    showInsightsBadge,
    handleSetInsightsBadge(timestamp: string) {
      if (showInsightsBadge) dispatch(setSellerInsightsTimestamp(timestamp));
    },
  };
}
