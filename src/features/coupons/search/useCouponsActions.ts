import { FeedContentType } from '@/config/FeedContentType';
import { useSearchPerformedAnalytics } from '@/domain/search/analytics/useSearchPerformedAnalytics';
import { CouponsRoute } from '@/navigation/routes/coupons';
import { useCouponsNavigation } from './useCouponsNavigation';

interface CouponsSearch {
  q?: string;
  userSearchId?: string;
  [param: string]: string | undefined;
}

export function useCouponsActions() {
  const { navigateToCouponsSearchFeed } = useCouponsNavigation();
  const { trackKeywordSearch } = useSearchPerformedAnalytics(
    CouponsRoute.CouponsSearchSuggestion,
    FeedContentType.Coupons,
  );
  return {
    /** Searches for coupons; nothing happens without a text. */
    handleSubmitCouponsSearch: (params: CouponsSearch) => {
      const { q, userSearchId } = params;
      if (!q) return;
      if (userSearchId) trackKeywordSearch(q, undefined, undefined, userSearchId);
      navigateToCouponsSearchFeed(params);
    },
  };
}
